import { View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/shiftCreation';
import { Messages as ShiftForm } from '@/messages/shiftForm';
import { OpenShifts } from '@/messages/shifts';
import { RadioButton } from '@/ui/fields/RadioButton';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import type { Option } from '@/ui/lists/options';
import { SectionTitle } from '@/ui/SectionTitle';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { GreyLines } from '@/ui/states/GreyLines';
import { Text } from '@/ui/Text';
import { formatDefinitionHours } from '../definitionHours';
import type { ShiftAssignment } from '../records';
import { ShiftLine } from '../ShiftLine';
import { ScopeFields } from './ScopeFields';
import type { OpenShiftForm } from './useOpenShift';

function ScopePart({ form }: { readonly form: OpenShiftForm }) {
  const { assignment, scope, chosen, load, changeScope } = form;
  if (!assignment) return null;
  if (scope && chosen) return <ScopeFields all={scope} chosen={chosen} onChange={changeScope} />;
  return load.error && !load.isLoading ? (
    <FailedLoad isRow error={load.error} retry={load.retry} />
  ) : (
    <GreyLines texts={3} />
  );
}

export function OpenShiftFields({ form }: { readonly form: OpenShiftForm }) {
  const { formatMessage } = useIntl();
  const { assignment, errors, publishing, setPublishing } = form;
  return (
    <>
      <FormInput
        required
        keyboardType="numeric"
        label={formatMessage(OpenShifts.number_of_employees)}
        value={form.total_employees}
        error={errors.total_employees}
        onChangeText={form.setTotal}
      />
      <SectionTitle title={formatMessage(ShiftForm.add_shift)} />
      <FormChoice<ShiftAssignment>
        required
        label={formatMessage(Messages.working_shift)}
        placeholder={formatMessage(Common.select_shift)}
        list={{
          api: 'shift/list-shift-assignment-with-shift-v2',
          params: form.offer,
          renderItem(row: Option) {
            const { title, shift } = row as ShiftAssignment;
            return <ShiftLine name={title} hours={formatDefinitionHours(shift)} />;
          },
        }}
        selected={assignment}
        error={errors.shift}
        onSelect={form.chooseAssignment}
      />
      <ScopePart form={form} />
      <View role="radiogroup" aria-label={formatMessage(Messages.publish_type)}>
        <Text look="note">{formatMessage(Messages.publish_type)}</Text>
        {(['auto', 'manual'] as const).map(one => (
          <RadioButton
            key={one}
            label={formatMessage(Messages[one])}
            selected={one === publishing}
            onPress={() => setPublishing(one)}
          />
        ))}
      </View>
    </>
  );
}
