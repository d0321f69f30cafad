import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/referral';
import { addresses, config } from '@/platform/config';
import { useSubmit } from '@/records/useSubmit';
import { share } from '@/services/navigation/share';
import { NotSent } from '@/services/notices/failures';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { useIntl } from '@/ui/intl';

/** Shares a link that carries the user's own referral code. */
export function useInvitation() {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();
  const [known, setKnown] = useState<string>();

  function write(code: string) {
    const link = `${addresses.site}?userReferrerId=${encodeURIComponent(code)}`;
    const invitation = formatMessage(Messages.invitation, { code, link });
    const hotline = config.HOTLINE && formatMessage(Messages.invitation_hotline, { phone: config.HOTLINE });
    return [invitation, hotline].filter(Boolean).join('\n');
  }
  async function fetchCode() {
    if (known) return known;
    const call = postRequest('hoxly-app-introduction/generate-code');
    const { data } = await behindSpinner(call);
    if (!data) throw new NotSent(formatMessage(Common.something_wrong));
    return data;
  }
  const invite = () =>
    submit(fetchCode, {
      onSent(code) {
        setKnown(code);
        return share(write(code));
      },
      isRepeatable: true,
    });
  return { busy, invite };
}
