import { discardIdentityPhoto } from '../files/identityPhotos';
import { gotoRoute } from '../navigation';

/** A photo in a file on the device. */
export interface Photo {
  readonly mime: 'image/jpeg';
  readonly path: string;
  readonly uri: string;
  readonly name: string;
  /** As it is printed on the photo. */
  readonly takenAt: Date;
}

export interface CameraOptions {
  readonly useFrontCamera?: boolean;
  /** Marks the photo as taken without a connection. */
  readonly isOffline?: boolean;
  /** Closes the camera if nobody has taken a picture for so long. */
  readonly longestMs?: number;
}

declare module '../navigation' {
  interface ScreenProps {
    CAMERA: CameraOptions & {
      readonly onCompleted: (photo: Photo) => void;
      readonly onError: (error: Error) => void;
    };
  }
}

/** Rejects with "User has cancelled" when the camera is left without a photo. */
export const openCamera = (options: CameraOptions = {}) =>
  new Promise<Photo>((resolve, reject) =>
    gotoRoute('CAMERA', { ...options, onCompleted: resolve, onError: reject }),
  );

/** For each photo that was sent, copied or given up. */
export const discardPhoto = ({ path }: Pick<Photo, 'path'>) => void discardIdentityPhoto(path);
