import { Messages } from '@/messages/clockRecords';
import { Messages as Common } from '@/messages/common';
import { useSubmit } from '@/records/useSubmit';
import { writeDate } from '@/services/dates';
import { showBriefMessage } from '@/services/notices';
import { askWhether } from '@/services/notices/ask';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import type { Period } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';

const path = 'timesheet/api/v1/timesheet/approve-timesheet';

/** The service expects noon. */
const toTime = (day: string) => `${day} 12:00:00`;

/** Lets the user confirm that the timesheet of a period is right. */
export function useConfirmation([from, to]: Period) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();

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
    const body = { start_date: toTime(from), end_date: toTime(to) };
    await submit(() => behindSpinner(postRequest(path, body, { host: 'API_DOMAIN' })), {
      onSent: () => showBriefMessage(formatMessage(Messages.timesheet_confirmed)),
    });
  }
  return { busy, confirm };
}
