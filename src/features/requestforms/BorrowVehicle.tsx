/*
 * Collects a request to borrow a vehicle for a span of days, with its route and a reason. The
 * inputs are bound by name to one set of values, and toBody turns these, the requester and the
 * files into a form that RequestForm sends. There are no repeated lines, so the body is a flat
 * list of parts.
 */
import { Messages as Common } from '@/messages/common';
import { Messages as Detail } from '@/messages/requestDetail';
import { Messages } from '@/messages/requestForms';
import { TypeNames } from '@/messages/requests';
import type { PropsOf } from '@/services/navigation';
import type { FormOf } from '@/subjects/requests/fields';
import { getToday } from '@/ui/calendar/period';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { useFiles } from '@/ui/files/useFiles';
import { FormAmount } from '@/ui/form/FormAmount';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { FormReason } from '@/ui/form/FormReason';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { toForm, toParts } from './form';
import { RequestForm } from './RequestForm';
import { useRequester } from './useRequester';
import { useRequestValues } from './useRequestValues';

/**
 * A function and not a constant, because getToday must run when a form is opened. A constant would
 * keep the day on which the module was loaded, which is wrong in an app left running past
 * midnight.
 */
const create = () => ({
  vehicle_type: '',
  amount: '',
  from_date: getToday(),
  to_date: getToday(),
  start_point: '',
  end_point: '',
  reason: '',
});

export default function BorrowVehicle(opened: PropsOf<'CREATE_BORROW_VEHICLE_REQUEST'>) {
  const { formatMessage } = useIntl();
  const { values, text, day } = useRequestValues(create);
  const requester = useRequester();
  const files = useFiles();
  // Spaces at either end are dropped before checking and sending, so a reason of blanks alone is
  // refused as missing.
  const reason = values.reason.trim();
  const { errors, check } = useChecks({ reason: !reason });

  // Sends the trimmed reason and not the one in values, which may still carry the spaces. The
  // requester's id is read when the body is built, so it is that of the person chosen at that
  // time.
  function toBody(): FormOf<'borrow-vehicle'> {
    const { from_date, to_date, amount, start_point, end_point, vehicle_type } = values;
    // The split into period and way is only for reading: both are spread into the same flat
    // object, so their names must not clash.
    const period = { from_date, to_date, amount, status: 0, reason };
    const way = { start_point, end_point, vehicle_type };
    return toForm(toParts({ type: 'borrow-vehicle', ...period, ...way, user_id: requester.user_id }), files);
  }

  // Each name given to text or day is a key of create and also a name in the body, so renaming a
  // field means changing it here, in create, in toBody and in listed.
  return (
    <RequestForm
      {...opened}
      title={TypeNames.borrow_vehicle}
      requester={requester}
      check={check}
      refusal={Common.pls_fill_all_required_field}
      toBody={toBody}
      listed={{
        from_date: true,
        to_date: true,
        amount: true,
        vehicle_type: true,
        start_point: true,
        end_point: true,
        reason: true,
      }}
    >
      <FormInput {...text('vehicle_type', Messages.vehicle_type)} />
      <FormAmount required {...text('amount', Common.number)} />
      <FormDatePicker {...day('from_date', Common.from_date)} />
      <FormDatePicker {...day('to_date', Common.to_date)} />
      <FormInput {...text('start_point', Detail.pick_up_point)} />
      <FormInput {...text('end_point', Detail.destinations)} />
      <FormReason {...text('reason', Common.reason)} error={errors.reason} />
      <DocumentPicker label={formatMessage(Common.documents)} files={files} />
    </RequestForm>
  );
}
