import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { useSelector } from 'react-redux';
import { IconSpeechBubble } from '@/icons/news';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/news';
import { tellRemoved, useStored } from '@/records/stored';
import { useRecord } from '@/records/useRecord';
import { useRemoval } from '@/records/useRemoval';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { leadsOthers } from '@/services/session/roles';
import { selectors } from '@/state';
import { ActivityList } from '@/subjects/comments/ActivityList';
import { CommentInput } from '@/subjects/comments/CommentInput';
import { useActivities } from '@/subjects/comments/useActivities';
import { theme } from '@/theme';
import { moreButton } from '@/ui/bars/barButtons';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { SectionTitle } from '@/ui/SectionTitle';
import { offerActions } from '@/ui/showActionSheet';
import { Loaded } from '@/ui/states/Loaded';
import { PostContent } from './PostContent';
import { seenPost } from './seenPost';

type Props = PropsOf<'INFORMATION_DETAIL'>;

function Post({ componentId, data: { id } }: Props) {
  const { formatMessage } = useIntl();
  const canEdit = leadsOthers(useSelector(selectors.getUserOrganization));
  const post = useRecord('message/detail', { id }, { kind: 'post' });
  const stored = useRecord('file/list', { object_id: id });
  useStored('post', stored.retry);
  const data = post.data && { ...post.data, files: stored.data?.items ?? post.data.files };
  const record = { source: 'information', id } as const;
  const comments = useActivities(record);
  const written = comments.rows.filter(({ type }) => type === 'comment');
  const composer = useRef<TextInputInstance>(null);
  const { remove } = useRemoval(componentId);

  function reload() {
    post.retry();
    stored.retry();
    comments.reload();
  }
  const edit = () => gotoRoute('ADD_INFORMATION', { data });
  const onDelete = () =>
    remove({
      name: formatMessage(Messages.this_information),
      seen: data && seenPost(data),
      path: 'message/message-delete',
      body: { id },
      onRemoved: () => tellRemoved('post', id),
    });
  const showActions = () =>
    offerActions([
      { label: Common.edit, onPress: edit },
      { label: Messages.employee_was_seen, onPress: () => gotoRoute('CONFIRMED_EMPLOYEES', { info_id: id }) },
      { label: Common.delete, onPress: onDelete, isDanger: true },
    ]);

  const write = {
    label: formatMessage(Common.comment),
    icon: <IconSpeechBubble color={theme.colorSecondary} />,
    onPress: () => composer.current?.focus(),
  };
  const buttons = canEdit ? [moreButton(showActions), write] : [write];
  return (
    <CardPage
      componentId={componentId}
      title=""
      buttons={post.data && buttons}
      load={{ ...post, retry: reload }}
      onEnd={comments.more}
      bar={<CommentInput ref={composer} record={record} isHidden={!post.data} activities={comments} />}
    >
      <Loaded load={{ ...post, data }} emptyLabel={formatMessage(Messages.empty_information)}>
        {shown => (
          <>
            <PostContent post={shown} onConfirmed={() => post.change(held => ({ ...held, is_confirm: 1 }))} />
            {written.length > 0 && <SectionTitle title={formatMessage(Common.comment)} />}
            <ActivityList activities={{ ...comments, rows: written }} />
          </>
        )}
      </Loaded>
    </CardPage>
  );
}

/** Another post brings neither the comments of this one nor what is being written below it. */
export default function PostDetail(props: Props) {
  return <Post key={props.data.id} {...props} />;
}
