import { Messages } from '@/messages/approval';
import { getIntl } from '@/messages/catalogue';
import { Messages as Lists } from '@/messages/lists';
import { formatWithShopFormats, readServerTime } from '@/services/dates';
import { getLocalTimezone } from '@/services/dates/formats';
import type { Pictured } from '@/services/files/pictures';
import type { Id } from '@/state';

export interface Decision {
  /** 1 for approved, -1 for denied. */
  readonly status: number | string;
  readonly confirmed_at: string;
  readonly confirm_reason?: string | null;
}

export interface Approver extends Pictured {
  readonly id: Id;
  readonly name: string;
}

/** What a request, a leave, an advance or a loan says about its approval. */
export interface ApprovalProcess {
  readonly approval_process?: {
    readonly process?: readonly { readonly approvers?: readonly Approver[] | null }[] | null;
  } | null;
  readonly approval_process_history?: {
    /** Counts from 0. Those before it are complete. */
    readonly current_step?: number;
    /** By step, then by the approver's id. */
    readonly confirm_info_by_steps?: Readonly<Record<string, Readonly<Record<string, Decision>> | undefined>>;
  } | null;
  /** 1 for approved, 0 for pending, -1 for denied. */
  readonly status?: number | string | null;
}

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
