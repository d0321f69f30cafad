import { IconBookmark } from '@/icons/news';
import { Messages } from '@/messages/news';
import type { StoredFile } from '@/services/files/attachment';
import { getExtension } from '@/services/files/attachment';
import { isSet } from '@/state/rows';
import { theme } from '@/theme';
import { CardLine } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { Article } from '../Article';
import { isOff } from '../marks';
import type { Information } from '../props';
import { ReadConfirmation } from './ReadConfirmation';

interface Props {
  readonly post: Information;
  readonly onConfirmed: () => void;
}

const isBanner = (file: StoredFile) => ['png', 'jpg'].includes(getExtension(file));

export function PostContent({ post, onConfirmed }: Props) {
  const { formatMessage } = useIntl();
  const { files } = post;
  const isAsked = !isOff(post.required_read);
  return (
    <Article
      title={post.title}
      mark={<IconBookmark color={isSet(post.is_pin) ? theme.ColorMalachite : theme.colorSecondary20} />}
      author={post.created_user}
      createdAt={post.created_at}
      cover={files?.find(isBanner)?.url}
      content={post.message}
      files={files}
    >
      {!post.message && <Text look="note">{formatMessage(Messages.no_content)}</Text>}
      {isAsked && (
        <>
          <CardLine />
          <ReadConfirmation post={post} onConfirmed={onConfirmed} />
        </>
      )}
    </Article>
  );
}
