/*
 * Loads the security record and builds the page from it: welcome text, score, protections and
 * devices. Score and protections wait for the record, while the device card stands outside Loaded
 * and appears without it. A change reported as "protection" loads the score again, so the page is
 * up to date when somebody returns from setting a PIN or a password.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Messages as Account } from '@/messages/accounttab';
import { Messages } from '@/messages/security';
import { refresh } from '@/records/refresh';
import { useStored } from '@/records/stored';
import { useRecord } from '@/records/useRecord';
import type { PropsOf } from '@/services/navigation';
import { actions, selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Section } from '@/ui/Section';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import { HiddenTarget } from '../HiddenTarget';
import { DeviceCard } from './DeviceCard';
import { Protections } from './Protections';
import { ScoreCard } from './ScoreCard';
import { useVerificationReset } from './useVerificationReset';

/** How safe the account is, what makes it safer, and who has access to it. */
export default function SecurityCenter({ componentId }: PropsOf<'ACCOUNT_SECURITY_CENTER'>) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  // The screens for a new password return here, over all that was opened on the way.
  useEffect(() => void dispatch(actions.setSecutityCenterComponentId(componentId)), [dispatch, componentId]);
  // The user may be absent from the store, in which case the welcome gets an empty name.
  const name = useSelector(selectors.getUser)?.name ?? '';
  const score = useRecord('auth/security-center');
  // Here the record's own retry is enough, since a changed protection concerns the score and not
  // the devices.
  useStored('protection', score.retry);
  // One retry loads the devices again too.
  const security = { ...score, retry: refresh };
  // Bound to taps on the welcome text; its counterpart for the phone is bound to the heading of
  // the score card.
  const resetEmail = useVerificationReset('email');
  const resetPhone = useVerificationReset('phone');
  return (
    <CardPage
      componentId={componentId}
      title={formatMessage(Account.account_security_center)}
      load={security}
    >
      <HiddenTarget onTap={resetEmail}>
        <Text look="note">{formatMessage(Messages.account_security_welcome, { name })}</Text>
      </HiddenTarget>
      <Loaded load={security}>
        {loaded => (
          <>
            <ScoreCard security={loaded} onTapTitle={resetPhone} />
            <Section title={formatMessage(Messages.account_protection)}>
              <Protections items={loaded.items ?? []} />
            </Section>
          </>
        )}
      </Loaded>
      <DeviceCard />
    </CardPage>
  );
}
