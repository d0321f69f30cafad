import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/salaryAdvance';
import { gotoRoute } from '@/services/navigation';
import { numberWithCommas } from '@/services/words/numbers';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { SalaryAdvanceInfo } from '../props';
import { acceptTerms } from './acceptTerms';
import { askForTerms } from './Terms';

interface Props {
  readonly info: SalaryAdvanceInfo;
  readonly componentId: string;
}

/** How much of the period is worked, and the way to an advance for it. */
export function WorkedCard({ info, componentId }: Props) {
  const { formatMessage } = useIntl();
  const { worked_count = 0, standard_working_count = 0, error_message, agreement = {} } = info;
  const part = Math.min(1, worked_count / standard_working_count || 0);

  async function start() {
    if (!Number(agreement._general_)) {
      const isAccepted = await askForTerms({
        title: info.terms_and_condition_title || formatMessage(Messages.terms_of_agreement),
        content: info.terms_and_condition_content,
        confirmText: formatMessage(Messages.i_agree_with_terms_of_advance),
      });
      if (!isAccepted) return;
      void acceptTerms('_general_');
    }
    gotoRoute('MONEY_ADVANCE_SCREEN', { agreement, home: componentId });
  }

  return (
    <Card>
      <Fact
        bold
        label={formatMessage(
          info.frequency === 'by_shift' ? Messages.timekeeping_hours : Messages.timekeeping_days,
        )}
        value={`${numberWithCommas(worked_count)}/${numberWithCommas(standard_working_count)}`}
      />
      <View style={styles.bar}>
        <View style={[styles.worked, { width: `${part * 100}%` }]} />
      </View>
      <AppButton
        label={formatMessage(Common.continue)}
        disabled={Boolean(Number(info.disabled))}
        onPress={start}
      />
      {error_message ? (
        <Text look="note" color="error">
          {error_message}
        </Text>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  bar: { height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: theme.colorPrimary20 },
  worked: { height: '100%', backgroundColor: theme.colorPrimary },
});
