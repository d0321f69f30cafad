import { useEffect, useEffectEvent } from 'react';
import { listen } from '@/platform/navigation';
import { startAlarm } from '@/services/dates/startAlarm';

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
    let stopAlarm = () => {};
    const stop = listen(event => {
      if (event.type !== 'didAppear') return;
      stopAlarm();
      if (event.id !== componentId) return;
      stopAlarm = startAlarm(LONGEST_MS, () => expire());
      show();
    });
    return () => {
      stopAlarm();
      stop();
    };
  }, [componentId]);
}
