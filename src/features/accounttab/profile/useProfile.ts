import { useDispatch, useSelector } from 'react-redux';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { asText, changeRecord, type Fields } from '@/records/changeRecord';
import { readFrom } from '@/records/readFrom';
import { tellStored } from '@/records/stored';
import { useRecord } from '@/records/useRecord';
import { useSubmit } from '@/records/useSubmit';
import { writeDate } from '@/services/dates';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { isDemoAccount, isUserManager, showDemoAccountAlert } from '@/services/session/roles';
import { actions, type EmployeeDetail, selectors, type Unit } from '@/state';
import { toSaveBody } from '@/subjects/employees/saveBody';
import { valuesOf } from '@/subjects/employees/values';
import { useEdits } from '@/ui/form/useEdits';
import { useIntl } from '@/ui/intl';
import { sexOf } from './sexOf';

const PATH = 'employee/detail';

type Editable = Pick<EmployeeDetail, 'name' | 'birthday' | 'sex' | 'address'>;

const toValues = ({ name, birthday, sex, address }: Partial<EmployeeDetail>): Editable => ({
  name,
  birthday,
  sex,
  address,
});

const fields: Fields<Editable> = {
  name: [Common.full_name, asText],
  birthday: [Common.birthday, day => writeDate(day)],
  sex: [Common.sex, sex => getIntl().formatMessage(sexOf({ sex }))],
  address: [Common.address, asText],
};

const others = ['region', 'branch', 'department', 'position', 'payroll_config', 'payroll_config_element'];

/** What the form doesn't show stays. The service keeps what it isn't sent, and the record may name it by its id only. */
const toOtherIds = (record: Readonly<Record<string, unknown>>) =>
  Object.fromEntries(
    others.map(name => {
      const { id } = (record[`${name}_obj`] ?? {}) as Partial<Unit>;
      return [`${name}_id`, id ?? record[`${name}_id`]];
    }),
  );

async function write(values: Editable, record: EmployeeDetail) {
  const changed = { ...record, ...values };
  await postRequest('employee/update-employee', {
    ...toSaveBody(valuesOf(changed), record.shop_id, changed),
    ...toOtherIds({ ...record }),
    sex: values.sex || '2',
  });
  return changed;
}

/** The user's own employee record, of which managers may change some fields. */
export function useProfile() {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const organization = useSelector(selectors.getUserOrganization);
  const user_id = useSelector(selectors.getUser)?._id;
  const record = useRecord(PATH, { user_id });
  const { edits, values, change, ...form } = useEdits(toValues(record.data ?? {}), ({ name }) => ({
    name: !name?.trim(),
  }));
  const { busy, submit } = useSubmit();

  async function onSave() {
    if (isDemoAccount(organization)) return showDemoAccountAlert();
    if (!form.check()) return;
    const save = () => changeRecord({ ...edits, fields, read: readFrom(PATH, { user_id }), toValues, write });
    await submit(() => behindSpinner(save()), {
      onSent({ values: { name, birthday, sex, address }, kept: { email = '' } = {} }) {
        showBriefMessage(formatMessage(Common.success));
        const emails = [{ address: email }];
        dispatch(actions.updateUserInfoSuccess({ name, birthday, sex: sex || '2', address, emails }));
        // The home tab shows the name that the workplace has.
        dispatch(actions.fetchUserOrganization());
        record.retry();
        tellStored('employee');
      },
    });
  }

  return {
    record,
    shown: { ...record.data, ...values },
    errors: form.errors,
    busy,
    asksToClose: form.asksToClose,
    edit: change,
    onSave: isUserManager(organization) && record.data ? onSave : undefined,
  };
}

export type ProfileForm = ReturnType<typeof useProfile>;
