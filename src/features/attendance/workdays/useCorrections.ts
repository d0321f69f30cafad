import { useSelector } from 'react-redux';
import { Messages } from '@/messages/common';
import { readServerTime } from '@/services/dates';
import { back, gotoRoute } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { PrivilegeKeys } from '@/services/session/privilegeKeys';
import { selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { useRequestSubmission } from '@/ui/requests/useRequestSubmission';
import { useStored } from '@/ui/stored';
import { useRecord } from '@/ui/useRecord';
import type { WorkDayDetailProps } from '../props';

/** What the employee has asked to be changed in the clock times of a shift, and may still ask for. */
export function useCorrections(
  shift: WorkDayDetailProps['shift'],
  privileges: WorkDayDetailProps['privileges'],
  now = new Date(),
) {
  const keys = useSelector(selectors.getPrivilege)?.keys;
  const query = { type: 'employee-shift', employee_shift_id: shift.id };
  const requests = useRecord('request/get-request', query);
  useStored('request', requests.retry);
  const { formatMessage } = useIntl();
  const { send } = useRequestSubmission();
  const all = requests.data ?? [];
  const isOver = Boolean(shift.end_time && readServerTime(shift.end_time).toDate() < now);
  // For a shift without requests the service may answer nothing at all.
  const isKnown = requests.data || !(requests.isLoading || requests.error);
  const isPending = all.some(({ status }) => Number(status) === 0);

  const change = () =>
    gotoRoute('WORK_DAY_EDIT', {
      workdayInfo: shift,
      callback: (toForm, formId) =>
        send({
          toBody: toForm,
          onCreated() {
            showBriefMessage(formatMessage(Messages.update_success));
            back(formId);
          },
        }),
    });

  return {
    change,
    canChange: Boolean(privileges?.allow_change_clockinout && isKnown && isOver && !isPending),
    shown: privileges && isOver && keys?.[PrivilegeKeys.ALLOW_CHANGE_CLOCKINOUT] ? all : [],
  };
}
