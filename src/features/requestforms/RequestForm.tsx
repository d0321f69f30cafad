import type { ReactNode } from 'react';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { back } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { announceAnyway } from '@/services/notices/announce';
import { FormEmployee } from '@/subjects/employees/FormEmployee';
import type { RequestBody } from '@/subjects/requests/approvers';
import type { Listed } from '@/subjects/requests/listed';
import {
  type RequestSubmitReply,
  type Submission,
  useRequestSubmission,
} from '@/subjects/requests/useRequestSubmission';
import { useDayCheck } from '@/ui/form/useDayCheck';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import type { Requester } from './useRequester';

interface Props<Body> extends Omit<Submission, 'toBody' | 'listed' | 'onCreated' | 'onSteps'> {
  readonly componentId: string;
  /** Called for every attempt. */
  readonly toBody: () => Body | Promise<Body>;
  readonly listed: Listed<Body>;
  /** As the list of types calls it. */
  readonly type_obj?: { readonly label: string };
  /** If the form was opened without `type_obj`. */
  readonly title: MessageEntry;
  /** From `useChecks`. */
  readonly check: () => boolean;
  /** Told if the form can't be sent as it is. */
  readonly refusal?: MessageEntry | string;
  /** Called before each attempt, which false stops. */
  readonly onSend?: () => boolean | Promise<boolean>;
  /** The first row, if one person asks: others than leaders don't see it. */
  readonly requester?: Requester;
  readonly children: ReactNode;
}

/** The page of every form that creates a request. It closes once the request exists. */
export function RequestForm<Body extends RequestBody>({
  componentId,
  type_obj,
  title,
  check,
  refusal = Messages.please_fill_all_fields_up,
  onSend,
  requester,
  children,
  ...submission
}: Props<Body>) {
  const { formatMessage } = useIntl();
  const { busy, send } = useRequestSubmission();
  const checkDay = useDayCheck(formatMessage(Messages.send));

  function onCreated(created: RequestSubmitReply) {
    // Names people for whom nothing was created.
    if (created.error_user) announceAnyway(created.error_user);
    else showBriefMessage(formatMessage(Messages.Add_success));
    back(componentId);
  }
  async function onPress() {
    if (!check()) return showBriefMessage(typeof refusal === 'string' ? refusal : formatMessage(refusal));
    const isMeant = await checkDay();
    if (isMeant && (!onSend || (await onSend()))) await send({ ...submission, onCreated });
  }

  return (
    <FormPage
      componentId={componentId}
      title={type_obj?.label ?? formatMessage(title)}
      buttons={[{ label: formatMessage(Messages.send), disabled: busy, onPress }]}
    >
      {requester && <FormEmployee onlyForLeaders selected={requester.employee} onSelect={requester.choose} />}
      {children}
    </FormPage>
  );
}
