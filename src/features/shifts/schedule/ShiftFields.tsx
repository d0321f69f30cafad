import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages as Dates } from '@/messages/dates';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/shiftForm';
import { getServerTimezone } from '@/services/dates/formats';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { AppButton } from '@/ui/buttons/Button';
import { FormButton } from '@/ui/form/FormButton';
import { FormInput } from '@/ui/form/FormInput';
import { FormUnits } from '@/ui/form/FormUnit';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { SectionTitle } from '@/ui/SectionTitle';
import { formatBreakHours, lengthOfSpan } from '../definitionHours';
import { SpanChoice } from './SpanChoice';
import { isComplete, type ShiftValues } from './shiftValues';
import { useShiftSaving } from './useShiftSaving';
import { Weekdays } from './Weekdays';
import { ZoneChoice } from './ZoneChoice';

interface Props extends PropsOf<'ADD_SHIFT'> {
  readonly start: ShiftValues;
}

function useShiftForm({ start, ...opened }: Props) {
  const { formatMessage } = useIntl();
  const [changes, setChanges] = useState<Partial<ShiftValues>>({});
  const change = (part: Partial<ShiftValues>) => setChanges(held => ({ ...held, ...part }));
  const values = { ...start, ...changes };
  const saving = useShiftSaving(opened);
  const { assignment } = opened;
  // The hours of a known shift can't be changed any more.
  const endsTooEarly = !assignment && isComplete(values) && lengthOfSpan(values) <= 0;
  const { errors, check } = useChecks({
    name: !values.name.trim(),
    span: !isComplete(values) || (endsTooEarly && formatMessage(Dates.end_time_must_later)),
    branches: !values.branches.length && formatMessage(Lists.please_select_branch),
  });
  function save() {
    if (check()) return saving.save(start, changes);
    if (endsTooEarly) return showBriefMessage(formatMessage(Dates.end_time_must_later));
    const isOnlyBranch = !values.branches.length && values.name.trim() && isComplete(values);
    showBriefMessage(
      formatMessage(isOnlyBranch ? Lists.please_select_branch : Common.please_fill_all_fields_up),
    );
  }
  return { ...saving, values, change, errors, save };
}

/** The hours and the zone of a shift stay as they are once people work in it. */
export function ShiftFields(props: Props) {
  const { componentId, assignment } = props;
  const { formatMessage } = useIntl();
  const { values, change, errors, busy, sent, save, remove } = useShiftForm(props);
  const isKnown = Boolean(assignment);
  const button = {
    label: formatMessage(isKnown ? Common.save : Common.create),
    onPress: save,
    disabled: busy,
  };
  const deletion = (
    <AppButton borderedError disabled={busy} label={formatMessage(Common.delete)} onPress={remove} />
  );
  const openBreaks = () =>
    gotoRoute('ADD_BREAK_TIME', { data: values.breaks, callBack: breaks => change({ breaks }) });
  return (
    <FormPage
      componentId={componentId}
      title={assignment?.shift.name ?? formatMessage(Messages.add_shift)}
      buttons={[button]}
      saves={sent}
      end={isKnown && deletion}
    >
      <SectionTitle title={formatMessage(Common.shift_info)} />
      <FormInput
        required
        label={formatMessage(Common.shift_name)}
        placeholder={formatMessage(Lists.enter_text)}
        value={values.name}
        error={errors.name}
        onChangeText={name => change({ name })}
      />
      <ZoneChoice
        disabled={isKnown}
        selected={values.timezone || getServerTimezone()}
        onSelect={timezone => change({ timezone })}
      />
      <SpanChoice span={values} disabled={isKnown} error={errors.span} onChange={change} />
      <FormButton
        label={formatMessage(Messages.add_break_time)}
        value={values.breaks.map(formatBreakHours).join(', ')}
        lines={3}
        onPress={openBreaks}
      />
      <SectionTitle title={formatMessage(Common.arrange_shift)} />
      <FormUnits
        required
        kind="branch"
        placeholder={formatMessage(Messages.choose_one_or_more_branch)}
        selected={values.branches}
        error={errors.branches}
        onSelect={branches => change({ branches })}
      />
      <Weekdays days={values.days} onChange={days => change({ days })} />
    </FormPage>
  );
}
