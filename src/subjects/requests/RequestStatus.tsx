import { Messages } from '@/messages/common';
import { StatusPill } from '@/ui/cards/StatusPill';
import { useIntl } from '@/ui/intl';

const states = {
  '0': { label: Messages.pending, tone: 'waiting' },
  '1': { label: Messages.approved, tone: 'good' },
} as const;
const denied = { label: Messages.denied, tone: 'bad' } as const;

export function RequestStatus({ status }: { readonly status?: number }) {
  const { formatMessage } = useIntl();
  if (status === undefined) return null;
  const { label, tone } = states[`${status}` as keyof typeof states] ?? denied;
  return <StatusPill label={formatMessage(label)} tone={tone} />;
}
