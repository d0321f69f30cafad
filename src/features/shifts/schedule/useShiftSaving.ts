import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/shiftForm';
import { endTutorialStep, sendStep } from '@/services/getStarted';
import { back, gotoRoute, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { changeRecord, readAs } from '@/services/rest/changeRecord';
import { createOnce } from '@/services/rest/createOnce';
import { uncheckedPath } from '@/services/rest/endpoints';
import { postRequest } from '@/services/rest/restClient';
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

const post = (assignment: ShiftAssignment, shown: ShiftValues, changes: Partial<ShiftValues>) =>
  changeRecord({
    shown,
    changes,
    read: readAs(DETAIL, { id: assignment.id }, detail => toValues(assignment.shift, detail)),
    write: values => postRequest('shift/update-shift-assignment-with-shift', toBody(values, assignment)),
  });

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

  const update = (known: ShiftAssignment, shown: ShiftValues, changes: Partial<ShiftValues>) =>
    submit(() => behindSpinner(post(known, shown, changes)), {
      onSent({ reply }) {
        showBriefMessage(formatMessage(Messages.update_shift_success));
        tellStored('shift', reply?.data);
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
    save: (shown: ShiftValues, changes: Partial<ShiftValues>) =>
      assignment ? update(assignment, shown, changes) : create({ ...shown, ...changes }),
    remove,
  };
}
