/*
 * Counts taps and, on the tenth, asks a test endpoint to remove the verification of the user's
 * e-mail or phone. In production mode the taps are counted but nothing is sent.
 */
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/common';
import { useSubmit } from '@/records/useSubmit';
import { showBriefMessage } from '@/services/notices';
import { EnvironmentConfig } from '@/services/rest/environment';
import { getRequest } from '@/services/rest/restClient';
import { selectors } from '@/state';
import { useIntl } from '@/ui/intl';

const TAPS = 10;

/** Lets our own staff verify a contact anew, on the test servers only. */
export function useVerificationReset(provider: 'email' | 'phone') {
  const { formatMessage } = useIntl();
  const shop_id = useSelector(selectors.getUserOrganization)?.shop_id;
  const { submit } = useSubmit();
  // A ref counts without rendering again, and starts from 0 with each mount.
  const taps = useRef(0);
  return () => {
    taps.current += 1;
    // Compares for equality, so taps 1 to 9 do nothing, the 10th sends, and the 11th and later
    // ones do nothing until the next mount.
    if (taps.current !== TAPS || EnvironmentConfig.DEV_MODE === 'production') return;
    void submit(() => getRequest('test/remove-verify', { shop_id, provider }), {
      onSent: ({ data }) => data && showBriefMessage(formatMessage(Messages.Delete_success)),
      isRepeatable: true,
    });
  };
}
