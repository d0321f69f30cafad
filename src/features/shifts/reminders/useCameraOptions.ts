import { useRef, useState } from 'react';
import { useRecord } from '@/records/useRecord';
import { tellFailure } from '@/services/notices/failures';
import { createQueue } from '@/services/queue';
import { postRequest } from '@/services/rest/restClient';
import { isUnclear } from '@/services/rest/restError';
import type { Id } from '@/state';

/** From and to, as "HH:mm". */
export type TimeFrame = readonly [from: string, to: string];

interface CameraOptions {
  readonly isOn: boolean;
  readonly frames: readonly TimeFrame[];
}

const toBody = ({ isOn, frames }: CameraOptions) => ({
  is_notification_by_time_ranges: isOn,
  notification_time_ranges: frames,
});

/**
 * Shows at once what the user wants. Of several changes the last one counts, and after a failed one the options
 * are again those that the service has.
 */
export function useCameraOptions(user_id: Id) {
  const load = useRecord('camera-ai/employee-option', { user_id });
  const [wanted, setWanted] = useState<CameraOptions>();
  const [inOrder] = useState(createQueue);
  const saves = useRef(0);
  const { is_notification_by_time_ranges: isStored, notification_time_ranges: stored = [] } = load.data ?? {};
  const options = wanted ?? { isOn: Boolean(isStored), frames: stored };

  /** Nothing is sent yet. */
  function show(part: Partial<CameraOptions>) {
    const changed = { ...options, ...part };
    setWanted(changed);
    return changed;
  }

  function save(part: Partial<CameraOptions>) {
    const changed = show(part);
    const number = ++saves.current;
    const isLatest = () => number === saves.current;
    async function send() {
      if (!isLatest()) return;
      const body = toBody(changed);
      await postRequest('camera-ai/update-employee-option', { user_id, ...body });
      load.put(body);
      // What was only shown since then stays.
      setWanted(held => (held === changed ? undefined : held));
    }
    void inOrder(send).catch(error => {
      if (isLatest()) setWanted(undefined);
      tellFailure(error, true);
      if (isUnclear(error)) load.retry();
    });
  }
  return { load, options, show, save };
}
