import { Messages } from '@/messages/approval';
import { getIntl } from '@/messages/catalogue';
import { Messages as Lists } from '@/messages/lists';
import { formatWithShopFormats, readServerTime } from '@/services/dates';
import { getLocalTimezone } from '@/services/dates/formats';
import type { ApprovalProcess, Decision } from '@/state';

export const isApproved = ({ status }: Pick<ApprovalProcess, 'status'>) => Number(status) === 1;
export const isDenied = ({ status }: Pick<ApprovalProcess, 'status'>) => Number(status) === -1;

export function explainDecision(decision: Decision) {
  const { formatMessage } = getIntl();
  const { confirmed_at, confirm_reason } = decision;
  const time = formatWithShopFormats(readServerTime(confirmed_at, getLocalTimezone()));
  const title = formatMessage(isApproved(decision) ? Messages.accept_at : Messages.deny_at);
  const note = confirm_reason ? `\n${formatMessage(Lists.note)}: ${confirm_reason}` : '';
  return `${title}: ${time.format('dddd, DD-MM-YYYY HH:mm')}${note}`;
}
