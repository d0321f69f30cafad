import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/payroll';
import { writeDate } from '@/services/dates';
import type { EmployeePayroll } from '@/state';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly payslip: EmployeePayroll;
  readonly busy: boolean;
  readonly confirm: () => void;
  readonly withdraw: () => void;
}

/** Whether the user has confirmed the payslip, and the button that changes it. */
export function Confirmation({ payslip, busy, confirm, withdraw }: Props) {
  const { formatMessage } = useIntl();
  if (Number(payslip.is_employee_confirm) !== 1)
    return (
      <AppButton busy={busy} label={formatMessage(Common.confirm)} onPress={confirm} style={styles.all} />
    );
  const day = writeDate(payslip.confirm_date);
  return (
    <View style={styles.all}>
      <Text look="note" color="error" align="center">
        {formatMessage(Messages.confirmed_at)} {day}
      </Text>
      <AppButton bordered busy={busy} label={formatMessage(Messages.cancel_confirm)} onPress={withdraw} />
    </View>
  );
}

const styles = StyleSheet.create({ all: { flex: 1, gap: theme.space.label } });
