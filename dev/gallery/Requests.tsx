import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EmployeeRequest } from '@/state';
import { RequestItem } from '@/subjects/requests/RequestItem';
import { theme } from '@/theme';
import { people } from './people';
import { Section } from './Section';

const [an, ngoc, phuc] = people;
const shift = {
  id: 1,
  name: 'Ca đêm',
  working_day: '2026-12-30',
  start_time: '2026-12-30 22:00:00',
  end_time: '2026-12-31 06:00:00',
  checkin_time: '22:19',
  checkin_datetime: '2026-12-30 22:19:00',
};
const correction: EmployeeRequest = {
  id: 1,
  type: 'employee-shift',
  status: 0,
  created_at: '2026-12-31 09:12:00',
  user_obj: an,
  employee_shift_obj: shift,
  checkin_time: '21:55',
  checkin_datetime: '2026-12-30 21:55:00',
  checkout_time: '06:07',
  checkout_datetime: '2026-12-31 06:07:00',
};
const approved = {
  ...correction,
  id: 2,
  status: 1,
  user_obj: ngoc,
  confirm_user_obj: phuc,
  updated_at: '2027-01-01 08:00:00',
};
const other = { ...correction, id: 3, type: 'late-soon', status: -1, reason: 'Đưa con đi khám ở bệnh viện' };
const requests = [correction, approved, other];

export function Requests() {
  const [selected, setSelected] = useState<readonly EmployeeRequest[]>([approved]);
  const toggle = (item: EmployeeRequest) =>
    setSelected(selected.includes(item) ? selected.filter(one => one !== item) : [...selected, item]);
  const draw = (propsOf: (item: EmployeeRequest) => object) => (
    <View style={styles.list}>
      {requests.map(item => (
        <RequestItem key={item.id} item={item} {...propsOf(item)} />
      ))}
    </View>
  );
  const selecting = (item: EmployeeRequest) => ({
    selectMode: true,
    selected,
    onPressSelect: () => toggle(item),
  });
  return (
    <>
      <Section title="Requests">{draw(() => ({ onPress: () => {} }))}</Section>
      <Section title="While several are being selected">{draw(selecting)}</Section>
      <Section title="On the page of a shift">{draw(() => ({ inShift: true }))}</Section>
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: theme.space.card, padding: theme.space.page, backgroundColor: theme.background },
});
