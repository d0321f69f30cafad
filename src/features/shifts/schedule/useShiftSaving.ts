import { useSelector } from 'react-redux';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/shiftForm';
import { endTutorialStep, sendStep } from '@/services/getStarted';
import { back, gotoRoute, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { NotSent } from '@/services/notices/failures';
import { behindSpinner } from '@/services/notices/overlays';
import { createOnce } from '@/services/rest/createOnce';
import { uncheckedPath } from '@/services/rest/endpoints';
import { getRequest, postRequest } from '@/services/rest/restClient';
import { isSameText } from '@/services/words/text';
import { selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { tellCreated, tellRemoved, tellStored } from '@/ui/stored';
import { useRemoval } from '@/ui/useRemoval';
import { useSubmit } from '@/ui/useSubmit';
import type { ShiftAssignment } from '../records';
import { type ShiftValues, toBody, toValues } from './shiftValues';

/** With an id, the list answers with this one record alone. */
export const DETAIL = uncheckedPath<ShiftAssignment>('shift/list-shift-assignment-with-shift-v2');

/** The call writes the whole shift, so it is read again just before. */
async function post(assignment: ShiftAssignment, changes: Partial<ShiftValues>) {
  const { data } = await getRequest(DETAIL, { id: assignment.id }, { quiet: true });
  if (!data) throw new NotSent(getIntl().formatMessage(Common.something_wrong));
  const values = { ...toValues(assignment.shift, data), ...changes };
  return postRequest('shift/update-shift-assignment-with-shift', toBody(values, assignment));
}

/** A new shift closes the form. A known one stays open, to be changed further. */
export function useShiftSaving({ componentId, assignment, from_started_step }: PropsOf<'ADD_SHIFT'>) {
  const { formatMessage } = useIntl();
  const privileges = useSelector(selectors.getPrivilege);
  const { busy, sent, submit } = useSubmit();
  const removal = useRemoval(componentId);

  function create(values: ShiftValues) {
    const body = toBody(values);
    const send = (mark: object) =>
      createOnce(
        'shift/create-shift-and-assign-shift',
        { ...body, ...mark },
        {
          path: 'shift/list-shift-assignment-with-shift-v2',
          isOwn: ({ title }) => isSameText(title, body.shift.name),
        },
      );
    return submit(() => behindSpinner(sendStep('CREATE_SHIFTS', send)), {
      onSent({ reply, isStep }) {
        if (from_started_step) void endTutorialStep(2);
        showBriefMessage(formatMessage(Messages.add_shift_success));
        if (isStep) return gotoRoute('Home', privileges ?? {});
        tellCreated('shift', reply.data);
        back(componentId);
      },
    });
  }

  const update = (known: ShiftAssignment, changes: Partial<ShiftValues>) =>
    submit(() => behindSpinner(post(known, changes)), {
      onSent({ data }) {
        showBriefMessage(formatMessage(Messages.update_shift_success));
        tellStored('shift', data);
      },
      isRepeatable: true,
    });

  const remove = () =>
    assignment &&
    removal.remove({
      name: assignment.title,
      path: 'shift/delete-shift-assignment-with-shift',
      body: { shift_id: assignment.shift.id, shift_assignment_id: assignment.id },
      notice: Common.delete_shift_success,
      onRemoved: () => tellRemoved('shift', assignment.id),
    });

  return {
    busy: busy || removal.busy,
    sent,
    save: (values: ShiftValues, changes: Partial<ShiftValues>) =>
      assignment ? update(assignment, changes) : create(values),
    remove,
  };
}
