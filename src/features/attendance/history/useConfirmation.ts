import { Messages } from '@/messages/clockRecords';
import { Messages as Common } from '@/messages/common';
import { checkIsSeen } from '@/records/checkIsSeen';
import { isSame } from '@/records/isSame';
import { readFrom } from '@/records/readFrom';
import { useSubmit } from '@/records/useSubmit';
import { writeDate } from '@/services/dates';
import { showBriefMessage } from '@/services/notices';
import { askWhether } from '@/services/notices/ask';
import { behindSpinner } from '@/services/notices/overlays';
import { getRequest, postRequest } from '@/services/rest/restClient';
import { unlessArrived } from '@/services/rest/unlessArrived';
import type { Period } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import type { Report } from '../EmployeeCounters';

const path = 'timesheet/api/v1/timesheet/approve-timesheet';
const host = 'API_DOMAIN';

const readConfirmations = async () =>
  (await getRequest('timesheet/api/v1/timesheet/timesheet-aprroved-history', {}, { host, quiet: true })).data;

/** The service expects noon. */
const toTime = (day: string) => `${day} 12:00:00`;

/** Lets the user confirm that the timesheet of a period, as it is shown, is right. */
export function useConfirmation([from, to]: Period, shown?: Report) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();

  async function send() {
    await checkIsSeen({
      shown,
      read: readFrom('report/get-employee-report', { from_date: from, to_date: to }),
      toValues: ({ info }) => info,
      refusal: Messages.timesheet_changed,
    });
    // The same period may have been confirmed before.
    const before = await readConfirmations();
    const sending = postRequest(path, { start_date: toTime(from), end_date: toTime(to) }, { host });
    return unlessArrived(sending, async () => !isSame(await readConfirmations(), before));
  }

  async function confirm() {
    const isSure = await askWhether({
      title: formatMessage(Messages.confirm_timesheet),
      content: formatMessage(Messages.content_confirm_timesheet, {
        startDate: writeDate(from),
        endDate: writeDate(to),
      }),
      leftButtonText: formatMessage(Common.yes),
      rightButtonText: formatMessage(Common.no),
      cancelable: false,
    });
    if (!isSure) return;
    await submit(() => behindSpinner(send()), {
      onSent: () => showBriefMessage(formatMessage(Messages.timesheet_confirmed)),
    });
  }
  return { busy, confirm };
}
