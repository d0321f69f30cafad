import { useState } from 'react';
import { View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/shiftCreation';
import { Messages as ShiftForm } from '@/messages/shiftForm';
import { tellCreated } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import { back, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { writeNamedDay } from '@/subjects/shifts/namedDay';
import { RadioButton } from '@/ui/fields/RadioButton';
import { useDayCheck } from '@/ui/form/useDayCheck';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { SectionTitle } from '@/ui/SectionTitle';
import { Text } from '@/ui/Text';
import { EmployeeShiftFields } from './EmployeeShiftFields';
import { OpenShiftFields } from './OpenShiftFields';
import { useEmployeeShift } from './useEmployeeShift';
import { useOpenShift } from './useOpenShift';

const modes = ['regular_shift', 'open_shift'] as const;

/** Fills a gap in the time sheet. One that is nobody's can also be offered as an open shift. */
export default function ShiftCreation(props: PropsOf<'CREATE_EMPLOYEE_SHIFT'>) {
  const { componentId, data } = props;
  const { formatMessage } = useIntl();
  const [mode, setMode] = useState<(typeof modes)[number]>('regular_shift');
  const regular = useEmployeeShift(props);
  const open = useOpenShift(props);
  const { busy, submit } = useSubmit();
  const checkDay = useDayCheck(formatMessage(Common.add));

  async function done() {
    const { check, send } = mode === 'open_shift' ? open : regular;
    if (!check() || !(await checkDay(data.working_day))) return;
    return submit<unknown>(() => behindSpinner<unknown>(send()), {
      onSent() {
        tellCreated(mode === 'open_shift' ? 'openShift' : 'employeeShift');
        back(componentId);
        showBriefMessage(formatMessage(Common.Add_success));
      },
    });
  }

  const button = { label: formatMessage(Common.done), onPress: done, disabled: busy };
  return (
    <FormPage componentId={componentId} title={formatMessage(ShiftForm.add_shift)} buttons={[button]}>
      {!data.user_id && (
        <View role="radiogroup">
          {modes.map(one => (
            <RadioButton
              key={one}
              label={formatMessage(Messages[one])}
              selected={one === mode}
              onPress={() => setMode(one)}
            />
          ))}
        </View>
      )}
      <SectionTitle
        title={formatMessage(Common.arrange_shift)}
        right={<Text look="note">{writeNamedDay(data.working_day)}</Text>}
      />
      {mode === 'open_shift' ? <OpenShiftFields form={open} /> : <EmployeeShiftFields form={regular} />}
    </FormPage>
  );
}
