import { Messages as Common } from '@/messages/common';
import { Messages as Dates } from '@/messages/dates';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/shiftForm';
import { getServerTimezone } from '@/services/dates/formats';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { FormUnits } from '@/subjects/units/FormUnit';
import { AppButton } from '@/ui/buttons/Button';
import { FormButton } from '@/ui/form/FormButton';
import { FormInput } from '@/ui/form/FormInput';
import { useEdits } from '@/ui/form/useEdits';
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
  const saving = useShiftSaving(opened);
  const { assignment } = opened;
  // The hours of a known shift can't be changed any more.
  const endsTooEarly = ({ span }: ShiftValues) =>
    !assignment && isComplete(span) && lengthOfSpan(span) <= 0 && formatMessage(Dates.end_time_must_later);
  const { values, edits, ...form } = useEdits(start, now => ({
    name: !now.name.trim(),
    span: !isComplete(now.span) || endsTooEarly(now),
    branches: !now.branches.length && formatMessage(Lists.please_select_branch),
  }));
  function save() {
    if (form.check()) return assignment ? saving.update(assignment, edits) : saving.create(values);
    const isOnlyBranch = !values.branches.length && values.name.trim() && isComplete(values.span);
    const missing = isOnlyBranch ? Lists.please_select_branch : Common.please_fill_all_fields_up;
    showBriefMessage(endsTooEarly(values) || formatMessage(missing));
  }
  return { ...saving, ...form, values, save, remove: () => saving.remove(form.recorded) };
}

/** The hours and the zone of a shift stay as they are once people work in it. */
export function ShiftFields(props: Props) {
  const { componentId, assignment } = props;
  const { formatMessage } = useIntl();
  const { values, change, errors, asksToClose, busy, save, remove } = useShiftForm(props);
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
      asksToClose={asksToClose}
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
      <SpanChoice
        span={values.span}
        disabled={isKnown}
        error={errors.span}
        onChange={part => change({ span: { ...values.span, ...part } })}
      />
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
