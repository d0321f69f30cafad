import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/payroll';
import type { Fields } from '@/records/changeRecord';
import { asText, changeRecord } from '@/records/changeRecord';
import { createOnce } from '@/records/createOnce';
import { isAmong } from '@/records/isSame';
import { readRowFrom } from '@/records/readFrom';
import { tellCreated, tellRemoved, tellStored } from '@/records/stored';
import { useRemoval } from '@/records/useRemoval';
import { useSubmit } from '@/records/useSubmit';
import type { PropsOf } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { numberWithCommas } from '@/services/words/numbers';
import type { EmployeeAllowance, SubAllowance } from '@/state';
import { getToday } from '@/ui/calendar/period';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { useChecks } from '@/ui/form/useChecks';
import { useEdits } from '@/ui/form/useEdits';
import { useIntl } from '@/ui/intl';
import { useDaily } from '@/ui/useToday';
import { Total } from '../Total';
import { writeMonth } from '../writeMonth';
import { readTimes, totalOf } from './amounts';
import { closeSaved } from './closeSaved';
import { EntryPage } from './EntryPage';
import { toMonthQuery } from './month';

interface Values {
  /** As typed. */
  readonly times: string;
}

const toValues = (entry?: EmployeeAllowance): Values => ({ times: String(entry?.quantity ?? 1) });
const fields: Fields<Values> = { times: [Messages.times, asText] };

/** An allowance of an employee: only how often it counts can be changed later. */
export default function AllowanceForm({ componentId, itemAllowance, ...opened }: PropsOf<'ADD_ALLOWANCE'>) {
  const { formatMessage } = useIntl();
  const { data } = opened;
  const isNew = !itemAllowance;
  const [day, setDay] = useDaily(getToday);
  const [chosen, choose] = useState<SubAllowance>();
  const { values, change, asksToClose, edits } = useEdits(toValues(itemAllowance));
  const { submit } = useSubmit();
  const { remove } = useRemoval(componentId);
  const { errors, check } = useChecks({
    reason: isNew && !chosen && formatMessage(Messages.select_reason),
  });

  const { allowance_name: name, amount = 0 } = itemAllowance ?? chosen ?? {};
  const quantity = readTimes(values.times, itemAllowance?.quantity);

  const month = toMonthQuery(opened);
  const list = { path: 'allowance/employee-allowance', query: { parent_id: data.id, ...month } } as const;
  const add = () => {
    const body = { ...month, allowance_id: chosen?.id, quantity, amount, allowance_day: day };
    const isShown = isAmong(opened.shown);
    return createOnce('allowance/add-employee-allowance', body, {
      ...list,
      isAlike: entry => entry.allowance_name === chosen?.allowance_name && !isShown(entry),
      // Another manager may add the same, which the list doesn't tell from this one.
      nameOf: entry => `${entry.allowance_name ?? ''} × ${entry.quantity ?? 1}`,
    });
  };
  const update = ({ id }: EmployeeAllowance) =>
    changeRecord({
      ...edits,
      fields,
      read: readRowFrom(list.path, list.query, id),
      toValues,
      async write({ times }, entry) {
        const changed = { id, quantity: readTimes(times, entry?.quantity) };
        await postRequest('allowance/update-employee-allowance', changed);
        return { ...entry, ...changed };
      },
    });
  const save = () =>
    check() &&
    submit<unknown>(() => behindSpinner<unknown>(itemAllowance ? update(itemAllowance) : add()), {
      onSent() {
        closeSaved(componentId, isNew);
        (isNew ? tellCreated : tellStored)('allowance');
      },
    });
  const onDelete = () =>
    itemAllowance &&
    remove({
      name,
      path: 'allowance/delete-employee-allowance',
      body: { id: itemAllowance.id },
      onRemoved: () => tellRemoved('allowance', itemAllowance.id),
    });

  return (
    <EntryPage
      componentId={componentId}
      asksToClose={isNew ? undefined : asksToClose}
      isNew={isNew}
      onSave={save}
      onDelete={onDelete}
    >
      {disabled => (
        <>
          {itemAllowance ? (
            <FormInput disabled label={formatMessage(Lists.month)} value={writeMonth(itemAllowance)} />
          ) : (
            <FormDatePicker
              label={formatMessage(Common.date)}
              date={day}
              outputFormat="YYYY-MM-DD"
              onDateChange={setDay}
            />
          )}
          <FormChoice<SubAllowance>
            required={isNew}
            disabled={!isNew}
            label={formatMessage(Common.reason)}
            placeholder={formatMessage(Messages.select_reason)}
            list={{
              api: 'allowance/sub-list',
              params: { parent_id: data.id },
              optionIndexName: 'allowance_name',
            }}
            selected={itemAllowance ? { id: itemAllowance.id, allowance_name: name ?? '', amount } : chosen}
            error={errors.reason}
            onSelect={choose}
          />
          <FormInput
            disabled
            label={formatMessage(Common.amount_of_money)}
            value={numberWithCommas(amount)}
          />
          <FormInput
            disabled={disabled}
            keyboardType="numeric"
            label={formatMessage(Messages.times)}
            value={values.times}
            onChangeText={times => change({ times })}
          />
          <Total value={numberWithCommas(totalOf({ amount, quantity }))} />
        </>
      )}
    </EntryPage>
  );
}
