import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { toSaveBody } from '@/services/employees/saveBody';
import { valuesOf } from '@/services/employees/values';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { changeRecord, readAs } from '@/services/rest/changeRecord';
import { postRequest } from '@/services/rest/restClient';
import { isDemoAccount, isUserManager, showDemoAccountAlert } from '@/services/session/roles';
import { actions, type EmployeeDetail, selectors } from '@/state';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { tellStored } from '@/ui/stored';
import { useRecord } from '@/ui/useRecord';
import { useSubmit } from '@/ui/useSubmit';

const PATH = 'employee/detail';

type Editable = Pick<EmployeeDetail, 'name' | 'birthday' | 'sex' | 'address'>;

const save = (user_id: string | undefined, shown: EmployeeDetail, changes: Editable) =>
  changeRecord({
    shown,
    changes,
    read: readAs(PATH, { user_id }, record => record),
    write: record =>
      postRequest('employee/update-employee', {
        ...toSaveBody(valuesOf(record), record.shop_id, record),
        sex: record.sex || '2',
      }),
  });

/** The user's own employee record, of which managers may change some fields. */
export function useProfile() {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const organization = useSelector(selectors.getUserOrganization);
  const user_id = useSelector(selectors.getUser)?._id;
  const record = useRecord(PATH, { user_id });
  const [touched, setTouched] = useState<Editable>({});
  const { busy, sent, submit } = useSubmit();
  const shown = { ...record.data, ...touched };
  const { errors, check } = useChecks({ name: !shown.name?.trim() });

  async function onSave() {
    if (isDemoAccount(organization)) return showDemoAccountAlert();
    const opened = record.data;
    if (!opened || !check()) return;
    await submit(() => behindSpinner(save(user_id, opened, touched)), {
      onSent({ values: { name, birthday, sex, address, email = '' } }) {
        showBriefMessage(formatMessage(Common.success));
        const emails = [{ address: email }];
        dispatch(actions.updateUserInfoSuccess({ name, birthday, sex: sex || '2', address, emails }));
        // The home tab shows the name that the workplace has.
        dispatch(actions.fetchUserOrganization());
        setTouched({});
        record.retry();
        tellStored('employee');
      },
      isRepeatable: true,
    });
  }

  return {
    record,
    shown,
    errors,
    busy,
    sent,
    edit: (changes: Editable) => setTouched({ ...touched, ...changes }),
    onSave: isUserManager(organization) && record.data ? onSave : undefined,
  };
}

export type ProfileForm = ReturnType<typeof useProfile>;
