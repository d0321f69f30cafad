import { useState } from 'react';
import { Messages } from '@/messages/common';
import { back } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import type { Employee, Unit } from '@/state';
import { FormEmployee } from '@/subjects/employees/FormEmployee';
import { FormUnit } from '@/subjects/units/FormUnit';
import { AppButton } from '@/ui/buttons/Button';
import { FormAmount } from '@/ui/form/FormAmount';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';

/**
 * A whole form: what is missing is told at its field, and the page scrolls there. Once something is entered, the page
 * asks before it closes.
 */
export default function SampleForm({ componentId }: { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const [staff, setStaff] = useState<Employee>();
  const [branch, setBranch] = useState<Unit>();
  const [from, setFrom] = useState('');
  const [to, setTo] = useState('');
  const [amount, setAmount] = useState('');
  const [note, setNote] = useState('');
  const [reason, setReason] = useState('');
  const { errors, check } = useChecks({ branch: !branch, from: !from, reason: !reason.trim() });
  function send() {
    if (!check()) return;
    showBriefMessage(formatMessage(Messages.Add_success));
    back(componentId);
  }
  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(Messages.request)}
      buttons={[{ label: formatMessage(Messages.send), onPress: send }]}
      foot={<AppButton label={formatMessage(Messages.send)} onPress={send} style={{ flex: 1 }} />}
    >
      <FormEmployee selected={staff} onSelect={setStaff} />
      <FormUnit required kind="branch" selected={branch} onSelect={setBranch} error={errors.branch} />
      <FormDatePicker
        required
        label={formatMessage(Messages.from_date)}
        date={from}
        onDateChange={setFrom}
        error={errors.from}
      />
      <FormDatePicker label={formatMessage(Messages.to_date)} date={to} onDateChange={setTo} />
      <FormAmount
        label={formatMessage(Messages.amount_of_money)}
        unit="₫"
        value={amount}
        onChangeText={setAmount}
      />
      <FormTextArea label={formatMessage(Messages.content)} value={note} onChangeText={setNote} rowSpan={6} />
      <FormTextArea
        required
        label={formatMessage(Messages.reason)}
        placeholder={formatMessage(Messages.type_reason)}
        value={reason}
        onChangeText={setReason}
        error={errors.reason}
      />
    </FormPage>
  );
}
