import { Messages } from '@/messages/news';
import { useSubmit } from '@/records/useSubmit';
import { showBriefMessage } from '@/services/notices';
import { getRequest, postRequest } from '@/services/rest/restClient';
import { unlessArrived } from '@/services/rest/unlessArrived';
import type { Id } from '@/state';
import { isSet } from '@/state/rows';
import { CheckBox } from '@/ui/fields/CheckBox';
import { useIntl } from '@/ui/intl';

interface Props {
  readonly id: Id;
  readonly isConfirmed: boolean;
  readonly onConfirmed: () => void;
}

const confirmOnce = (id: Id) =>
  unlessArrived(postRequest('message/confirm', { id }), async () =>
    isSet((await getRequest('message/detail', { id }, { quiet: true })).data?.is_confirm),
  );

/** Can't be taken back. */
export function ReadConfirmation({ id, isConfirmed, onConfirmed }: Props) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();
  const confirm = () =>
    submit(() => confirmOnce(id), {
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
