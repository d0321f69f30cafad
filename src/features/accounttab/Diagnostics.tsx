/*
 * Shows the state of the socket connection, the user's record and the masked session token as
 * selectable text, one card for each fact.
 */
import { useSelector } from 'react-redux';
import type { PropsOf } from '@/services/navigation';
import { hoxlySocket } from '@/services/realtime/hoxlySocket';
import { getSession } from '@/services/session';
import { maskString } from '@/services/words/text';
import { selectors } from '@/state';
import { Card } from '@/ui/cards/Card';
import { CardPage } from '@/ui/pages/CardPage';
import { Text } from '@/ui/Text';

/** Older versions of the app have stored tokens within the record. */
const withoutTokens = (name: string, value: unknown) => (/token/i.test(name) ? undefined : value);

/** For our own developers, so its words are the same in all languages. */
export default function Diagnostics({ componentId }: PropsOf<'DEVEPLOPER'>) {
  // Only the user is subscribed to; the other two facts are as they were at the last render.
  const user = useSelector(selectors.getUser);
  // The replacer runs at every depth of the user's record and drops properties with "token" in
  // their name, whatever the case, such as accessToken.
  const facts = [
    ['Connection:', JSON.stringify(hoxlySocket.isConnected)],
    ['UserInfo:', JSON.stringify(user, withoutTokens, 2)],
    ['Token:', maskString(getSession().apiToken)],
  ] as const;
  return (
    <CardPage componentId={componentId} title="Diagnostics">
      {facts.map(([label, value]) => (
        <Card key={label}>
          <Text bold color="secondary">
            {label}
          </Text>
          <Text selectable look="note">
            {value}
          </Text>
        </Card>
      ))}
    </CardPage>
  );
}
