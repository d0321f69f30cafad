import { Messages } from '@/messages/news';
import { useSubmit } from '@/records/useSubmit';
import { showBriefMessage } from '@/services/notices';
import { postRequest } from '@/services/rest/restClient';
import type { Id } from '@/state';
import { CheckBox } from '@/ui/fields/CheckBox';
import { useIntl } from '@/ui/intl';

interface Props {
  readonly id: Id;
  readonly isConfirmed: boolean;
  readonly onConfirmed: () => void;
}

/** Can't be taken back. */
export function ReadConfirmation({ id, isConfirmed, onConfirmed }: Props) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();
  const confirm = () =>
    submit(() => postRequest('message/confirm', { id }), {
      onSent() {
        showBriefMessage(formatMessage(Messages.cofirm_successfully));
        onConfirmed();
      },
      isRepeatable: true,
    });
  return (
    <CheckBox
      size="large"
      labelLines={2}
      label={formatMessage(
        isConfirmed ? Messages.you_have_confirmed_information : Messages.confirm_seen_information,
      )}
      checked={isConfirmed || busy}
      disabled={isConfirmed || busy}
      onToggle={() => void confirm()}
    />
  );
}
