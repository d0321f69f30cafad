import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/shiftCreation';
import { Messages as ShiftForm } from '@/messages/shiftForm';
import { formatShiftHours } from '@/services/dates/shiftTimes';
import type { EmployeeShift } from '@/state';
import { theme } from '@/theme';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormEmployee } from '@/ui/form/FormEmployee';
import { useIntl } from '@/ui/intl';
import type { Option } from '@/ui/lists/options';
import { SectionTitle } from '@/ui/SectionTitle';
import { Text } from '@/ui/Text';
import type { EmployeeShiftForm } from './useEmployeeShift';

const Offer = ({ shift }: { readonly shift: EmployeeShift }) => (
  <View style={styles.offer}>
    <Text color="secondary" style={styles.name}>
      {shift.name}
    </Text>
    <Text look="note">{formatShiftHours(shift)}</Text>
  </View>
);

export function EmployeeShiftFields({ form }: { readonly form: EmployeeShiftForm }) {
  const { formatMessage } = useIntl();
  const { employee, shift, errors } = form;
  return (
    <>
      <SectionTitle title={formatMessage(Common.arrange_shift)} />
      <FormEmployee
        label={formatMessage(Common.staff)}
        required
        list={form.staff}
        selected={employee}
        error={errors.employee}
        onSelect={form.chooseEmployee}
      />
      <SectionTitle title={formatMessage(ShiftForm.add_shift)} />
      <FormChoice<EmployeeShift>
        required
        label={formatMessage(Messages.working_shift)}
        placeholder={formatMessage(Common.select_shift)}
        missing={!employee && formatMessage(Messages.pls_select_employee)}
        list={{
          api: 'timesheet/shift-list-for-employee',
          params: form.offer,
          renderItem: (offer: Option) => (
            <Offer shift={{ ...(offer as EmployeeShift), working_day: form.offer.working_day }} />
          ),
        }}
        selected={shift}
        error={errors.shift}
        onSelect={form.setShift}
      />
    </>
  );
}

const styles = StyleSheet.create({
  offer: { flexDirection: 'row', gap: theme.space.card },
  name: { flex: 1 },
});
