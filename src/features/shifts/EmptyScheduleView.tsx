import { EmptyScheduleIllustration } from '@/icons/schedule';
import { Messages } from '@/messages/schedule';
import { useIntl } from '@/ui/intl';
import { EmptyState } from '@/ui/states/EmptyState';

/** For a week without shifts. */
export function EmptyScheduleView() {
  const { formatMessage } = useIntl();
  return (
    <EmptyState icon={<EmptyScheduleIllustration />} emptyLabel={formatMessage(Messages.empty_working_day)} />
  );
}
