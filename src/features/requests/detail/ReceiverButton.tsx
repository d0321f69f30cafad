import { Messages } from '@/messages/common';
import { gotoRoute } from '@/services/navigation';
import type { EmployeeRequest } from '@/state';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';

/** Names a colleague for a shift that somebody gives up, while nobody has been asked yet. */
export function ReceiverButton({ request }: { readonly request: EmployeeRequest }) {
  const { formatMessage } = useIntl();
  const { type, status, to_user_obj } = request;
  const props = { type: 'update-receiver', data: request } as const;
  if (type !== 'shift-change' || Number(status) !== 0 || to_user_obj) return null;
  const onPress = () => gotoRoute('REQUEST_CHANGE_SHIFT', props);
  return <AppButton bordered label={formatMessage(Messages.select_employee)} onPress={onPress} />;
}
