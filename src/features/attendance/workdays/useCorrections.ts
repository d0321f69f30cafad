import { useSelector } from 'react-redux';
import { Messages } from '@/messages/common';
import { usePages } from '@/records/usePages';
import { hasShiftEnded } from '@/services/dates/shiftTimes';
import { back, gotoRoute } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { PrivilegeKeys } from '@/services/session/privilegeKeys';
import { selectors } from '@/state';
import { listedCorrection } from '@/subjects/requests/correction';
import { settleClocks } from '@/subjects/requests/settleClocks';
import { useRequestSubmission } from '@/subjects/requests/useRequestSubmission';
import { useIntl } from '@/ui/intl';
import { useTicking } from '@/ui/useTicking';
import type { WorkDayDetailProps } from '../props';

/** What the employee has asked to be changed in the clock times of a shift, and may still ask for. */
export function useCorrections(
  shift: WorkDayDetailProps['shift'],
  privileges: WorkDayDetailProps['privileges'],
) {
  const keys = useSelector(selectors.getPrivilege)?.keys;
  const { rows, loading, failure, retry } = usePages({
    path: 'request/get-request',
    query: { type: 'employee-shift', employee_shift_id: shift.id, page: undefined },
    isWhole: true,
    kind: 'request',
  });
  const { formatMessage } = useIntl();
  const { send } = useRequestSubmission();
  const isOver = useTicking(() => hasShiftEnded(shift));
  const mayAsk = isOver && Boolean(privileges?.allow_change_clockinout);
  const maySee = isOver && Boolean(privileges && keys?.[PrivilegeKeys.ALLOW_CHANGE_CLOCKINOUT]);
  const isPending = rows.some(({ status }) => Number(status) === 0);

  const change = () =>
    gotoRoute('WORK_DAY_EDIT', {
      workdayInfo: shift,
      callback: (toForm, formId, edits) =>
        send({
          toBody: async () => toForm(await settleClocks(shift, edits)),
          listed: listedCorrection,
          onCreated() {
            showBriefMessage(formatMessage(Messages.update_success));
            back(formId);
          },
        }),
    });

  return {
    change,
    canChange: mayAsk && !loading && !failure && !isPending,
    shown: maySee ? rows : [],
    failure: mayAsk || maySee ? failure : undefined,
    retry,
  };
}
