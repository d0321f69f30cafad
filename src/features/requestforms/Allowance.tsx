/*
 * Serves three requests with one form: an advance, a discipline and a bonus. The type passed in
 * picks the title, the labels and the parent whose kinds are offered, while fields and checks stay
 * the same. On sending, toBody builds the plain fields, and toSecond wraps the same fields for a
 * second request.
 */
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requestDetail';
import { TypeNames } from '@/messages/requests';
import type { PropsOf } from '@/services/navigation';
import type { AllowanceFields } from '@/subjects/requests/fields';
import { getToday } from '@/ui/calendar/period';
import { FormAmount } from '@/ui/form/FormAmount';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { FormReason } from '@/ui/form/FormReason';
import { useChecks } from '@/ui/form/useChecks';
import { AllowanceChoice } from './AllowanceChoice';
import type { AllowanceKind } from './endpoints';
import { RequestForm } from './RequestForm';
import { useRequester } from './useRequester';
import { useRequestValues } from './useRequestValues';

/**
 * The same alias goes to the choice of kinds and into the body, so a chosen kind and its
 * parent_alias agree. The keys also build message names such as bonus_type and bonus_money, so a
 * new type needs those messages too.
 */
const parents = { advance: 'tam-ung', discipline: 'ky-luat', bonus: 'thuong' } as const;

interface Values {
  readonly date: string;
  readonly title: string;
  /**
   * Undefined until a kind is chosen, and allowance_id is then undefined as well.
   */
  readonly kind?: AllowanceKind;
  readonly amount: string;
  readonly reason: string;
}

/** Adds money to somebody's pay, or takes it off. */
export default function Allowance({
  type,
  ...opened
}: PropsOf<'CREATE_ADVANCE_REQUEST'> & { readonly type: keyof typeof parents }) {
  const { values, change, text, day } = useRequestValues<Values>(() => ({
    date: getToday(),
    title: '',
    amount: '',
    reason: '',
  }));
  const requester = useRequester();
  // Trimmed once for both the check and the body, so a reason of spaces alone counts as missing.
  // The field itself keeps the text as typed.
  const reason_content = values.reason.trim();
  const { errors, check } = useChecks({ reason: !reason_content });

  const toBody = (): AllowanceFields => ({
    allowance_day: values.date,
    title: values.title,
    allowance_id: values.kind?.id,
    parent_alias: parents[type],
    amount: values.amount,
    status: 0,
    reason_content,
    user_id: requester.user_id,
  });
  // Calls toBody again, so both requests carry the same values. Only an advance names an api of
  // its own here: for the other types the key is absent altogether, not set to undefined.
  const toSecond = () => ({
    param: { ...toBody(), type },
    ...(type === 'advance' && { api: 'request/make-request' as const }),
  });

  return (
    <RequestForm
      {...opened}
      title={TypeNames[type]}
      requester={requester}
      check={check}
      refusal={Common.pls_fill_all_required_field}
      api="allowance/add-allowance-to-employee"
      toBody={toBody}
      toSecond={toSecond}
      type={type}
      listed={{
        allowance_day: true,
        title: true,
        amount: true,
        // A function is needed because the text sits under reason there, whereas the body calls it
        // reason_content.
        reason_content: ({ reason }) => reason,
      }}
    >
      <FormDatePicker {...day('date', Common.date)} />
      <FormInput required {...text('title', Common.title)} />
      <AllowanceChoice
        parent={parents[type]}
        label={Messages[`${type}_type`]}
        selected={values.kind}
        onSelect={kind => change({ kind })}
      />
      <FormAmount required unit="₫" {...text('amount', Messages[`${type}_money`])} />
      <FormReason {...text('reason', Common.reason)} error={errors.reason} />
    </RequestForm>
  );
}
