import { useState } from 'react';
import type { Discussed } from '@/services/comments/comment';
import type { ApprovalProcess } from '@/state';
import { ApprovalStepsView } from '@/ui/approval/ApprovalStepsView';
import { RequestActionBar } from '@/ui/approval/RequestActionBar';
import { ActivityList } from '@/ui/comments/ActivityList';
import { CommentInput } from '@/ui/comments/CommentInput';
import { useActivities } from '@/ui/comments/useActivities';
import { CardPage } from '@/ui/pages/CardPage';
import { showAnswer } from './handlers';
import { people } from './people';

const record: Discussed = { source: 'request', id: 1 };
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
