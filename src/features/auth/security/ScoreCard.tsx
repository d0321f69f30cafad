/*
 * Shows the score in a gauge and under it either praise or the item to improve, with a button to
 * the optimization screen. That button hands over the values of the record already loaded, so the
 * next screen starts from the same numbers. Taps on the heading are reported to the parent.
 */
import { Messages } from '@/messages/security';
import { gotoRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { HiddenTarget } from '../HiddenTarget';
import { Gauge } from './Gauge';
import type { Security } from './records';

interface Props {
  readonly security: Security;
  readonly onTapTitle: () => void;
}

/**
 * Takes the whole record as its props. The defaults stand in for absent optional fields, so the
 * next screen gets an array even if the record has no items.
 */
function NextStep({ score, item_to_optimize = '', items = [] }: Security) {
  const { formatMessage } = useIntl();
  // Only the full score ends the advice: 99 still shows the item and the button.
  if (score === 100)
    return (
      <>
        <Text bold color="secondary" align="center">
          {formatMessage(Messages.text_optimize_done)}
        </Text>
        <Text look="note" align="center">
          {formatMessage(Messages.content_optimize_done)}
        </Text>
      </>
    );
  return (
    <>
      <Text look="note" align="center">
        {formatMessage(Messages.item_optimize)}
        <Text look="note" bold color="error">
          {item_to_optimize}
        </Text>
      </Text>
      <AppButton
        label={formatMessage(Messages.optimize_now)}
        onPress={() => gotoRoute('ACCOUNT_OPTIMIZATION', { score, itemOptimize: item_to_optimize, items })}
      />
    </>
  );
}

/** The score of the account, and the way to a better one. */
export function ScoreCard({ security, onTapTitle }: Props) {
  const { formatMessage } = useIntl();
  // The level is the service's own wording, put into a message; without one the message gets an
  // empty text.
  const { score, security_level: level = '' } = security;
  return (
    <Card style={{ boxShadow: theme.raised }}>
      <HiddenTarget onTap={onTapTitle}>
        <Text role="heading" bold color="secondary" align="center">
          {formatMessage(Messages.account_security_score)}
        </Text>
      </HiddenTarget>
      <Gauge score={score} level={formatMessage(Messages.security_level, { level })} />
      <NextStep {...security} />
    </Card>
  );
}
