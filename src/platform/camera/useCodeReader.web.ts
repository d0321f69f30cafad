import { type RefObject, useEffect, useEffectEvent } from 'react';
import { createDetector } from './codeDetector';

const PAUSE_MS = 150;

/** Looks for codes in the video for as long as `onCode` is given. */
export function useCodeReader(
  video: RefObject<HTMLVideoElement | null>,
  onCode: ((text: string) => void) | undefined,
  onFail: (error: unknown) => void,
) {
  const isWanted = !!onCode;
  const tell = useEffectEvent((text: string) => onCode?.(text));
  const fail = useEffectEvent((error: unknown) => onFail(error));

  useEffect(() => {
    if (!isWanted) return;
    let isOn = true;
    async function look() {
      const detector = await createDetector();
      while (isOn) {
        const { current } = video;
        // A video knows its size before it has its first picture.
        const hasPicture = current && current.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA;
        const codes = hasPicture ? await detector.detect(current) : [];
        if (isOn && codes[0]) tell(codes[0].rawValue);
        await new Promise(resolve => setTimeout(resolve, PAUSE_MS));
      }
    }
    look().catch(error => isOn && fail(error));
    return () => {
      isOn = false;
    };
  }, [isWanted, video]);
}
