import { useState } from 'react';
import { RequestActionBar } from '@/features/requests/detail/RequestActionBar';
import type { ApprovalProcess } from '@/state';
import { ApprovalStepsView } from '@/subjects/approval/ApprovalStepsView';
import { ActivityList } from '@/subjects/comments/ActivityList';
import { CommentInput } from '@/subjects/comments/CommentInput';
import type { Discussed } from '@/subjects/comments/comment';
import { useActivities } from '@/subjects/comments/useActivities';
import { CardPage } from '@/ui/pages/CardPage';
import { showAnswer } from './handlers';
import { people } from './people';

const record: Discussed = { source: 'request', id: 7980 };
const [first, second, third, fourth] = people;
const decided = { status: 1, confirmed_at: '2026-12-31 22:40:00', confirm_reason: 'Đúng giờ' };

const request = {
  approval_process: {
    process: [{ approvers: [first] }, { approvers: [second, third] }, { approvers: [fourth] }],
  },
  approval_process_history: { current_step: 1, confirm_info_by_steps: { 0: { 1: decided } } },
  status: 0,
} as ApprovalProcess;

/** The end of a request's page, against the stand-in service. */
export default function Discussion({ componentId }: { readonly componentId: string }) {
  const activities = useActivities(record);
  const [isWriting, setWriting] = useState(false);
  const actions = (
    <RequestActionBar
      requestInfo={{ is_cancelable: 1 }}
      approveRequest={() => showAnswer('approveRequest')}
      rejectRequest={() => showAnswer('rejectRequest')}
    />
  );
  return (
    <CardPage
      componentId={componentId}
      title="Discussion"
      onEnd={activities.more}
      bar={<CommentInput record={record} activities={activities} onWriting={setWriting} />}
      foot={!isWriting && actions}
    >
      <ApprovalStepsView request={request} />
      <ActivityList activities={activities} />
    </CardPage>
  );
}
