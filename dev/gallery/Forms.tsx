/*
 * Draws form fields in their main states: empty, filled, required, disabled, wrong and holding
 * long text. The wording comes from one of two tables, picked by locale and handed on to the date
 * rows as a prop. Editable samples write to React state through their callbacks and are drawn
 * again from it. Several samples share one value, so typing in one row also changes its
 * neighbours, while samples with a literal value keep showing that literal.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/ui/fields/CheckBox';
import { SwitchRow } from '@/ui/fields/SwitchRow';
import { FormAddress } from '@/ui/form/FormAddress';
import { FormAmount } from '@/ui/form/FormAmount';
import { FormBlock } from '@/ui/form/FormBlock';
import { FormButton } from '@/ui/form/FormButton';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormDateText } from '@/ui/form/FormDateText';
import { FormInput } from '@/ui/form/FormInput';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { useIntl } from '@/ui/intl';
import { Section } from './Section';

/**
 * The type of this table is the contract for both languages, so a new text has to be added here
 * and in the Vietnamese table. Long texts sit beside short ones to show how a row copes with more
 * words than fit.
 */
const english = {
  name: 'Name',
  type: 'Please type',
  reason: 'Reason',
  branch: 'Branch',
  longBranch: 'Central warehouse and distribution, second floor, Ho Chi Minh City',
  wrong: 'Enter a number between 1 and 31',
  amount: 'Amount of money',
  address: 'Address',
  from: 'From',
  to: 'To',
  time: 'Time',
  items: 'Items',
  agree: 'I have read the rules and will follow them',
};
/**
 * Annotated with the type of the English table, so a missing or misspelt key fails to compile. The
 * English values are plain strings rather than literals, which is what lets these differ.
 */
const vietnamese: typeof english = {
  name: 'Tên',
  type: 'Vui lòng nhập',
  reason: 'Lý do',
  branch: 'Chi nhánh',
  longBranch: 'Kho trung tâm và điều phối khu vực miền Đông Nam Bộ, tầng hai, Thành phố Hồ Chí Minh',
  wrong: 'Vui lòng nhập một số từ 1 đến 31',
  amount: 'Số tiền',
  address: 'Địa chỉ',
  from: 'Từ ngày',
  to: 'Đến ngày',
  time: 'Thời gian',
  items: 'Hạng mục',
  agree: 'Tôi đã đọc và sẽ tuân thủ nội quy',
};

/**
 * The first two pickers form a range: the day chosen in the first becomes the earliest day of the
 * second. The wrong sample also reports to setFrom but its own date is fixed, so a day picked
 * there appears in the first row instead.
 */
function Dates({ text }: { readonly text: typeof english }) {
  // Empty means no day is chosen yet; until then the second picker receives an empty minDate.
  const [from, setFrom] = useState('');
  const [to, setTo] = useState('');
  // Holds a day and a time in the shape of the row's format. Two hours later is 2027-01-01 00:30,
  // so a small change can carry over day, month and year at once.
  const [start, setStart] = useState('2026-12-31 22:30');
  // Shared by both time fields. The second shows a fixed 17:30, so a time picked there turns up in
  // the first.
  const [clock, setClock] = useState('');
  return (
    <>
      <View style={styles.line}>
        <FormDatePicker label={text.from} required date={from} onDateChange={setFrom} style={styles.half} />
        <FormDatePicker
          label={text.to}
          required
          date={to}
          minDate={from}
          onDateChange={setTo}
          style={styles.half}
        />
      </View>
      <FormDatePicker
        label={text.time}
        mode="datetime"
        format="YYYY-MM-DD HH:mm"
        date={start}
        onDateChange={setStart}
      />
      <FormDatePicker label={text.from} date="2026-02-28" onDateChange={setFrom} disabled />
      <FormDatePicker label={text.from} required date="" error={text.wrong} onDateChange={setFrom} />
      <View style={styles.line}>
        <FormDateText
          label={text.time}
          placeholder="00:00"
          mode="time"
          date={clock}
          onDateChange={setClock}
        />
        <FormDateText
          label={text.time}
          placeholder="00:00"
          mode="time"
          date="17:30"
          onDateChange={setClock}
        />
      </View>
    </>
  );
}

export function Forms() {
  // Read on each render, so labels follow a change of language. A locale other than 'vi' gets
  // English.
  const text = useIntl().locale === 'vi' ? vietnamese : english;
  const [name, setName] = useState('');
  // Typing and choosing a suggested place both end in this one string.
  const [place, setPlace] = useState('');
  // Kept as text, with a fraction, while the disabled sample beside it has a whole amount.
  const [amount, setAmount] = useState('1250000.5');
  // Drives two switches in opposite ways: at first the upper one is on and the lower one off, and
  // toggling either flips both.
  const [isOn, setOn] = useState(true);
  // The starting text is taken on the first render and stays when the language changes. Adding
  // appends an empty string, so one press turns "Name 1" into "Name 1" and "Name 2". Items are
  // never removed or reordered here, which is why the index can serve as the key.
  const [items, setItems] = useState([text.branch]);
  return (
    <>
      <Section title="Form rows">
        <FormInput label={text.name} required placeholder={text.type} value={name} onChangeText={setName} />
        <FormInput label={text.name} value={text.longBranch} />
        <FormInput placeholder={text.type} value={name} onChangeText={setName} />
        <FormAmount label={text.amount} unit="₫" value={amount} onChangeText={setAmount} />
        <FormAmount label={text.amount} unit="₫" value="1250000" onChangeText={setAmount} disabled />
        <FormAddress label={text.address} value={place} onChangeText={setPlace} onPlace={setPlace} />
        <FormInput label={text.amount} required value="32" error={text.wrong} />
        <FormInput label={text.name} value={text.branch} disabled />
        <FormTextArea
          label={text.reason}
          required
          placeholder={text.type}
          value={name}
          onChangeText={setName}
        />
        <FormTextArea label={text.reason} value={`${text.longBranch}\n${text.wrong}`} disabled />
        <FormButton label={text.branch} required />
        <FormButton label={text.branch} value={text.longBranch} />
        <FormButton label={text.branch} value={text.branch} disabled />
        <FormButton label={text.branch} required error={text.wrong} />
        <FormBlock label={text.items} onPressAdd={() => setItems([...items, ''])}>
          {items.map((item, index) => (
            <FormInput key={index} label={`${text.name} ${index + 1}`} value={item} />
          ))}
        </FormBlock>
      </Section>
      <Section title="Form dates">
        <Dates text={text} />
      </Section>
      <Section title="SwitchRow">
        <SwitchRow label={text.agree} isOn={isOn} onToggle={setOn} />
        <SwitchRow label={text.branch} note={text.longBranch} isOn={!isOn} onToggle={() => setOn(!isOn)} />
        <SwitchRow label={text.branch} isOn disabled onToggle={setOn} />
      </Section>
      <Section title="CheckBox">
        <CheckBox label={text.agree} defaultChecked />
        <CheckBox label={text.longBranch} size="large" />
        <CheckBox label={text.longBranch} size="large" labelLines={3} checked />
        <CheckBox label={text.branch} checked disabled />
        <CheckBox label={text.branch} disabled />
      </Section>
    </>
  );
}

/**
 * Fields with half share the row equally after the gap: a row 300 wide leaves (300 - 12) / 2 = 144
 * for each.
 */
const styles = StyleSheet.create({ line: { flexDirection: 'row', gap: 12 }, half: { flex: 1 } });
