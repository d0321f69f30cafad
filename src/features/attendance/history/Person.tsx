/*
 * Shows whose record it is, with the branch and department of that person. The units come from one
 * of two sources, the organization in the store or a request by user id, and UnitFacts draws
 * either.
 */
import { StyleSheet, View } from 'react-native';
import { Messages as Lists } from '@/messages/lists';
import { useRecord } from '@/records/useRecord';
import { isUserEmployee } from '@/services/session/roles';
import type { Id, Organization, TimekeeperLog, Unit } from '@/state';
import { theme } from '@/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { Card } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Text } from '@/ui/Text';

/**
 * Both keys are optional and only the name is needed, so an organization, a loaded employee and a
 * reply that is still undefined can all be spread into UnitFacts.
 */
type Units = Partial<Readonly<Record<'branch_obj' | 'department_obj', Pick<Unit, 'name'>>>>;

function UnitFacts({ branch_obj, department_obj }: Units) {
  const { formatMessage } = useIntl();
  return (
    <>
      <Fact label={formatMessage(Lists.branch)} value={branch_obj?.name} />
      <Fact label={formatMessage(Lists.department)} value={department_obj?.name} />
    </>
  );
}

/**
 * A component of its own because hooks cannot be called conditionally: the request is made only
 * where Person renders this. Until data arrives both facts have no value.
 */
function LoadedUnits({ user_id }: { readonly user_id?: Id }) {
  const { data, error, retry } = useRecord('employee/detail-employee', { user_id });
  return error ? <FailedLoad isRow error={error} retry={retry} /> : <UnitFacts {...data} />;
}

/**
 * The organization is that of the signed-in user, not of the person on the record; the two belong
 * together only for employees.
 */
interface Props {
  readonly record: TimekeeperLog;
  readonly organization?: Organization;
}

/** Employees see only their own records, and know where they belong without asking. */
export const Person = ({ record: { name, user_id }, organization }: Props) => (
  <Card>
    <View style={styles.line}>
      <Avatar size={44} user={{ id: user_id, name }} />
      <Text look="title" style={styles.name}>
        {name}
      </Text>
    </View>
    {isUserEmployee(organization) ? <UnitFacts {...organization} /> : <LoadedUnits user_id={user_id} />}
  </Card>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  name: { flex: 1 },
});
