import { pagePermission } from '../pagePermission';
import { closeStream } from './stream';

const isLet = () =>
  navigator.mediaDevices.getUserMedia({ video: true }).then(
    stream => {
      closeStream(stream);
      return true;
    },
    // A camera that is missing or in use was still allowed; opening it will tell.
    (error: DOMException) => error.name !== 'NotAllowedError',
  );

/** Pages that didn't come over TLS have no `mediaDevices`. */
export const cameraPermission = pagePermission('camera', !!navigator.mediaDevices, isLet);
