import { useEffect, useEffectEvent, useState } from 'react';
import { Messages } from '@/messages/workDays';
import type { Load } from '@/records/useLoad';
import { showBriefMessage } from '@/services/notices';
import { useIntl } from '@/ui/intl';

/** Loads again when the user asks for it, and tells them when that is done: often nothing else has changed. */
export function useToldReload({ isLoading, error, retry }: Load) {
  const { formatMessage } = useIntl();
  const [isAsked, setAsked] = useState(false);
  const tell = useEffectEvent(() => {
    setAsked(false);
    if (!error) showBriefMessage(formatMessage(Messages.refresh_success));
  });
  useEffect(() => {
    if (isAsked && !isLoading) tell();
  }, [isAsked, isLoading]);

  function reload() {
    setAsked(true);
    retry();
  }
  return { isReloading: isAsked, reload };
}
