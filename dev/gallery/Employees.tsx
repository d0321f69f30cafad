import { StyleSheet, View } from 'react-native';
import { Devices } from '@/features/orgadmin/employees/Devices';
import { Invitation } from '@/features/orgadmin/employees/Invitation';
import { InviteRequests } from '@/features/orgadmin/employees/InviteRequests';
import { gotoRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { doNothing, showAnswer } from './handlers';
import { Section, Specimen } from './Section';

const record = { id: 5001, name: 'Nguyễn Minh An', email: 'an@example.com', is_not_login_before: 1 };
const mobile = [
  { id: 1, name: 'Galaxy A54', os: 'Android' },
  { id: 2, name: 'iPhone của Nguyễn Hoàng Thị Bích Ngọc Phương Thảo', os: 'iOS' },
];
/** These screens show the company of the signed-in user. */
const screens = {
  TAB_EMPLOYEES: () => gotoRoute('TAB_EMPLOYEES', { backButton: true }),
  ADD_EMPLOYEE: () => gotoRoute('ADD_EMPLOYEE', {}),
  'ADD_EMPLOYEE, known': () => gotoRoute('ADD_EMPLOYEE', { employee: record }),
  ADD_EMPLOYEE_TO_SHIFT: () => gotoRoute('ADD_EMPLOYEE_TO_SHIFT', { onItemSelect: showAnswer }),
  'ADD_EMPLOYEE_TO_SHIFT, several': () =>
    gotoRoute('ADD_EMPLOYEE_TO_SHIFT', {
      multiSelect: true,
      keepTheLastItem: true,
      selectedEmployees: [record],
      onMultiSelectDone: showAnswer,
    }),
};

export const Employees = () => (
  <Section title="Employees">
    <InviteRequests items={[]} meta={{ current_page: 1, total_pages: 1, total: 12 }} />
    <Specimen title="Invited, and not come yet">
      <Invitation record={record} />
    </Specimen>
    <Specimen title="Phones">
      <View style={styles.devices}>
        <Devices record={{ ...record, time_keeper: { mobile } }} canRemove onChange={doNothing} />
      </View>
    </Specimen>
    <Specimen title="No phone">
      <View style={styles.devices}>
        <Devices record={record} canRemove onChange={doNothing} />
      </View>
    </Specimen>
    <Specimen title="Screens">
      {Object.entries(screens).map(([label, onPress]) => (
        <AppButton key={label} bordered label={label} onPress={onPress} />
      ))}
    </Specimen>
  </Section>
);

const styles = StyleSheet.create({
  devices: { height: 200, borderWidth: 1, borderColor: theme.colorNeutral10 },
});
