/*
 * Shows the camera's stream in a video element, takes pictures from it and hands the same element
 * to the code reader. The stream is opened anew when `facing` changes, and closed by the effect's
 * cleanup. Zoom is only a matter of drawing: CSS enlarges the preview, and a picture is cropped to
 * match.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { closeStream } from './stream';
import type { CameraViewProps, Facing } from './types';
import { useCodeReader } from './useCodeReader';

/** Web pages can't control the flash. */
export const hasFlash = false;

/** The size is only a preference. Cameras without it use another one. */
const openCamera = (facing: Facing) =>
  navigator.mediaDevices.getUserMedia({
    video: {
      facingMode: facing === 'front' ? 'user' : 'environment',
      width: { ideal: 1920 },
      height: { ideal: 1080 },
    },
  });

/** Takes only the part in the middle that the zoom shows. */
function takePicture(video: HTMLVideoElement, zoom: number) {
  // With zoom 2, a video of 1920 × 1080 gives a picture of 960 × 540, cut out from 480 at the left
  // and 270 at the top.
  const [width, height] = [video.videoWidth / zoom, video.videoHeight / zoom];
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const [left, top] = [(video.videoWidth - width) / 2, (video.videoHeight - height) / 2];
  canvas.getContext('2d')?.drawImage(video, left, top, width, height, 0, 0, width, height);
  return canvas.toDataURL('image/jpeg', 0.85);
}

export function CameraView({ ref, facing, zoom = 1, onReady, onFail, onCode }: CameraViewProps) {
  const video = useRef<HTMLVideoElement>(null);
  // Effect events call the latest callbacks without being dependencies, so a new callback doesn't
  // open the camera again.
  const ready = useEffectEvent(() => onReady?.());
  const fail = useEffectEvent((error: unknown) => onFail(error));

  useEffect(() => {
    let isShown = true;
    let stream: MediaStream | undefined;
    async function start() {
      stream = await openCamera(facing);
      // The cleanup may have run while the camera was still opening. It had no stream to close
      // then, so that is done here.
      if (!isShown || !video.current) return closeStream(stream);
      video.current.srcObject = stream;
      await video.current.play();
      ready();
    }
    // Errors after the cleanup are dropped, such as that of a `play` cut short by it.
    start().catch(error => isShown && fail(error));
    return () => {
      isShown = false;
      closeStream(stream);
    };
  }, [facing]);

  useImperativeHandle(ref, () => ({
    async takePicture() {
      // The width is 0 until the video knows its size, and a picture would be empty.
      if (!video.current?.videoWidth) throw new Error('The camera is not ready');
      return takePicture(video.current, zoom);
    },
  }));
  useCodeReader(video, onCode, onFail);

  // Only the preview of the front camera is mirrored, like `scale(-2, 2)` at zoom 2. CSS doesn't
  // affect `drawImage`, so the picture is not.
  const mirrored = facing === 'front' ? -1 : 1;
  return (
    <video
      ref={video}
      muted
      playsInline
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        transform: `scale(${zoom * mirrored}, ${zoom})`,
      }}
    />
  );
}
