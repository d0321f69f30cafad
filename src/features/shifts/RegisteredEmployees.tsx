import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/lists';
import { OpenShifts } from '@/messages/shifts';
import { useRecord } from '@/records/useRecord';
import { theme } from '@/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { Section } from '@/ui/Section';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import type { OpenShift } from './records';

const Registered = ({ id }: Pick<OpenShift, 'id'>) => (
  <Loaded load={useRecord('open-shift-registeration/registered-employee-list', { id })}>
    {employees =>
      employees.map(employee => (
        <View key={employee.id} style={styles.row}>
          <Avatar user={employee} size={theme.touch} />
          <Text color="secondary" style={styles.name}>
            {employee.name}
          </Text>
        </View>
      ))
    }
  </Loaded>
);

export function RegisteredEmployees({ shift }: { readonly shift: OpenShift }) {
  const { formatMessage } = useIntl();
  return (
    <Section title={formatMessage(Messages.employees)}>
      <Card>
        {shift.registered_employees ? (
          <Registered id={shift.id} />
        ) : (
          <Text look="note">{formatMessage(OpenShifts.no_employee_registed)}</Text>
        )}
      </Card>
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  name: { flex: 1 },
});
