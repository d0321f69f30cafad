import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { listen } from '@/platform/navigation';
import { startStopwatch } from '@/services/dates/stopwatch';

const LONGEST_MS = 30 * 60_000;

interface Options {
  readonly componentId: string;
  /** Called each time the screen comes to the top. */
  readonly onShow?: () => void;
  /** Called after half an hour on top, when the content may be out of date. */
  readonly onExpire: () => void;
}

export function useStay({ componentId, onShow, onExpire }: Options) {
  const show = useEffectEvent(() => onShow?.());
  const expire = useEffectEvent(onExpire);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let getStay: (() => number) | undefined;
    const stop = listen(event => {
      if (event.type !== 'didAppear') return;
      clearTimeout(timer);
      getStay = undefined;
      if (event.id !== componentId) return;
      getStay = startStopwatch();
      timer = setTimeout(() => expire(), LONGEST_MS);
      show();
    });
    // Timers don't run in the background.
    const watch = AppState.addEventListener('change', state => {
      if (state === 'active' && getStay && getStay() >= LONGEST_MS) expire();
    });
    return () => {
      clearTimeout(timer);
      stop();
      watch.remove();
    };
  }, [componentId]);
}
