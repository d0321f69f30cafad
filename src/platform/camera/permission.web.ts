import { pagePermission } from '../permissions/pagePermission';
import { closeStream } from './stream';

const isAllowed = () =>
  navigator.mediaDevices.getUserMedia({ video: true }).then(
    stream => {
      closeStream(stream);
      return true;
    },
    // If the camera is missing or in use, permission was still given. Opening the camera will show the
    // problem.
    (error: DOMException) => error.name !== 'NotAllowedError',
  );

/** Pages that are not served over TLS have no `mediaDevices`. */
export const cameraPermission = pagePermission('camera', !!navigator.mediaDevices, isAllowed);
