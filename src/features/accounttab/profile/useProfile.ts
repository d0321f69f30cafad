import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { toSaveBody } from '@/services/employees/saveBody';
import { valuesOf } from '@/services/employees/values';
import { showBriefMessage } from '@/services/notices';
import { NotSent } from '@/services/notices/failures';
import { behindSpinner } from '@/services/notices/overlays';
import { getRequest, postRequest } from '@/services/rest/restClient';
import { isDemoAccount, isUserManager, showDemoAccountAlert } from '@/services/session/roles';
import { actions, type EmployeeDetail, selectors } from '@/state';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { tellStored } from '@/ui/stored';
import { useRecord } from '@/ui/useRecord';
import { useSubmit } from '@/ui/useSubmit';

const PATH = 'employee/detail';

type Editable = Pick<EmployeeDetail, 'name' | 'birthday' | 'sex' | 'address'>;

/** Others may have changed the record since it was opened: only the fields that were touched replace theirs. */
async function save(user_id: string | undefined, touched: Editable) {
  const { data: latest } = await getRequest(PATH, { user_id });
  if (!latest) throw new NotSent(getIntl().formatMessage(Common.something_wrong));
  const { sex, ...values } = touched;
  const body = {
    ...toSaveBody({ ...valuesOf(latest), ...values }, latest.shop_id, latest),
    sex: sex || latest.sex || '2',
  };
  await postRequest('employee/update-employee', body);
  return body;
}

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
    if (!check()) return;
    await submit(() => behindSpinner(save(user_id, touched)), {
      onSent({ name, birthday, sex, address, email }) {
        showBriefMessage(formatMessage(Common.success));
        const emails = [{ address: email }];
        dispatch(actions.updateUserInfoSuccess({ name, birthday, sex, address, emails }));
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
