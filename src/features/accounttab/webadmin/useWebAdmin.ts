import { useEffect, useEffectEvent } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/webAdmin';
import { useLoad } from '@/records/useLoad';
import { useSubmit } from '@/records/useSubmit';
import { back, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { NotSent } from '@/services/notices/failures';
import { postRequest } from '@/services/rest/restClient';
import { useIntl } from '@/ui/intl';

/** The code goes to the service as it was read: only the service knows what it means. */
const send = (qr_code: string, type: 'verify' | 'confirm') =>
  postRequest('auth/login-with-qr-code', { qr_code, type }, { quiet: true });

/** Finds out which browser shows the code, and signs it in once the user has seen which one it is. */
export function useWebAdmin({ componentId, code }: PropsOf<'ADMIN_PANEL_LOGIN'>) {
  const { formatMessage } = useIntl();
  const browser = useLoad(async () => (await send(code, 'verify')).data, code);
  const { busy, submit } = useSubmit();

  function close(notice: string) {
    back(componentId);
    showBriefMessage(notice);
  }

  const isExpired = browser.data?.status === 'timeout';
  const expire = useEffectEvent(() => close(formatMessage(Messages.qrcode_expired_desc)));
  useEffect(() => {
    if (isExpired) expire();
  }, [isExpired]);

  async function signIn() {
    const { data } = await send(code, 'confirm');
    if (!data) throw new NotSent(formatMessage(Common.something_wrong));
  }
  const confirm = () =>
    submit(signIn, { onSent: () => close(formatMessage(Common.confirmed)), isRepeatable: true });
  return { browser, busy, confirm: browser.data && !isExpired ? confirm : undefined };
}
