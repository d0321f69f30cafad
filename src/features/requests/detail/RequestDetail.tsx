/*
 * Shows a request with its facts, comments and actions. It starts from whatever the opener passed,
 * loads the full record by id, and draws the opener's copy until that record arrives. Decisions,
 * withdrawal and the choice of a receiver depend on flags or data of the loaded record. Page and
 * decisions share one reload, and refs link the header buttons to the comment field and to the
 * view that is photographed.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View, type ViewInstance } from 'react-native';
import { IconComment, IconPrinter } from '@/icons/requestDetail';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requestDetail';
import { useRecord } from '@/records/useRecord';
import type { PropsOf } from '@/services/navigation';
import { isGone } from '@/services/rest/restError';
import type { EmployeeRequest } from '@/state';
import { isSet } from '@/state/rows';
import { ApprovalStepsView } from '@/subjects/approval/ApprovalStepsView';
import { ActivityList } from '@/subjects/comments/ActivityList';
import { CommentInput } from '@/subjects/comments/CommentInput';
import { useActivities } from '@/subjects/comments/useActivities';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Loaded } from '@/ui/states/Loaded';
import type { RequestInfo } from '../props';
import { ClockHistory } from './ClockHistory';
import { ReceiverButton } from './ReceiverButton';
import { RequestActionBar } from './RequestActionBar';
import { RequestBody } from './RequestBody';
import { DecisionCard, ReasonCard, RequesterCard, RequestTitle } from './RequestFacts';
import { savePage } from './savePage';
import { useDecision } from './useDecision';

/** Lists know nearly all of a request, notifications only its id. */
const isShowable = (request: RequestInfo): request is EmployeeRequest =>
  request.status !== undefined && request.user_obj !== undefined;

/** A request of any type. What one can do with it shows once it is loaded. */
export default function RequestDetail({ componentId, requestInfo }: PropsOf<'REQUEST_DETAIL'>) {
  const { formatMessage } = useIntl();
  const { id } = requestInfo;
  // Only the id of the opener's data is used for loading, so a notification's bare id is enough.
  const request = useRecord('request/detail', { id }, { kind: 'request' });
  // Names the owner of the comments, for both the list and the input.
  const record = { source: 'request', id } as const;
  const activities = useActivities(record);
  // The request and its activities are loaded separately, so both have to be asked again to stay
  // in step.
  function reload() {
    request.retry();
    activities.reload();
  }
  const { approve, deny, withdraw } = useDecision(componentId, activities, reload);
  // While a comment is being written the foot with the decision is hidden.
  const [isWriting, setWriting] = useState(false);
  // Lets the header button put the cursor into the comment input at the other end of the page.
  const field = useRef<TextInputInstance>(null);
  // The view that `savePage` photographs. It is marked as not collapsable because React Native may
  // otherwise drop a view that only does layout, and the ref would have no native view behind it.
  const page = useRef<ViewInstance>(null);
  const known = request.data;
  // If loading says that the request is gone, the opener's copy is dropped too, so that the page
  // does not go on showing something that no longer exists. With other errors the copy stays
  // visible.
  const early = isShowable(requestInfo) && !isGone(request.error) ? requestInfo : undefined;
  // The loaded record wins as soon as there is one.
  const present = known ?? early;

  // Handed to the page only if `present` is set, as without a request there is nothing to
  // photograph or comment on.
  const buttons = [
    { label: formatMessage(Messages.capture), icon: <IconPrinter />, onPress: () => savePage(page) },
    { label: formatMessage(Common.comment), icon: <IconComment />, onPress: () => field.current?.focus() },
  ];
  // Both callbacks get the loaded record, never the opener's copy, which may lack the flags and
  // ids that a decision needs.
  const actions =
    known && isSet(known.is_approvable) ? (
      <RequestActionBar
        requestInfo={known}
        approveRequest={() => void approve(known)}
        rejectRequest={() => void deny(known)}
      />
    ) : null;

  // The request's load is used twice: the page gets it with the joint reload as its retry, while
  // Loaded gets `present` as its data and so can draw the early copy before loading ends.
  return (
    <CardPage
      componentId={componentId}
      title={formatMessage(Common.detail)}
      buttons={present && buttons}
      load={{ ...request, retry: reload }}
      onEnd={activities.more}
      bar={
        <CommentInput
          ref={field}
          record={record}
          isHidden={!present}
          activities={activities}
          onWriting={setWriting}
        />
      }
      foot={!isWriting && actions}
    >
      <Loaded load={{ ...request, data: present }}>
        {shown => (
          <>
            <View ref={page} collapsable={false} style={styles.page}>
              <RequestTitle request={shown} />
              <RequesterCard request={shown} />
              <RequestBody request={shown} />
              {known && <ReceiverButton request={known} />}
              <ClockHistory request={shown} />
              <ReasonCard request={shown} />
              <DecisionCard request={shown} />
              <ApprovalStepsView request={shown} />
              <ActivityList activities={activities} />
            </View>
            {isSet(known?.is_deletable) && (
              <AppButton
                borderedError
                label={formatMessage(Common.delete)}
                onPress={() => void withdraw(shown)}
              />
            )}
          </>
        )}
      </Loaded>
    </CardPage>
  );
}

/**
 * The photographed view has a background of its own, as its picture does not include what lies
 * behind it.
 */
const styles = StyleSheet.create({ page: { gap: theme.space.card, backgroundColor: theme.background } });
