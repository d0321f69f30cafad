import { Messages } from '@/messages/news';
import { checkIsSeen } from '@/records/checkIsSeen';
import { readFrom } from '@/records/readFrom';
import { useSubmit } from '@/records/useSubmit';
import { showBriefMessage } from '@/services/notices';
import { postRequest } from '@/services/rest/restClient';
import { unlessArrived } from '@/services/rest/unlessArrived';
import { isSet } from '@/state/rows';
import { CheckBox } from '@/ui/fields/CheckBox';
import { useIntl } from '@/ui/intl';
import type { Information } from '../props';
import { seenPost } from './seenPost';

interface Props {
  readonly post: Information;
  readonly onConfirmed: () => void;
}

async function confirmOnce(post: Information) {
  const { id } = post;
  const read = readFrom('message/detail', { id });
  await checkIsSeen(seenPost(post));
  await unlessArrived(postRequest('message/confirm', { id }), async () => isSet((await read())?.is_confirm));
}

/** Can't be taken back. */
export function ReadConfirmation({ post, onConfirmed }: Props) {
  const { formatMessage } = useIntl();
  const isConfirmed = isSet(post.is_confirm);
  const { busy, submit } = useSubmit();
  const confirm = () =>
    submit(() => confirmOnce(post), {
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
