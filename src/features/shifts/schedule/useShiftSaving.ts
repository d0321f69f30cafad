import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/shiftForm';
import { changeRecord, type Edits } from '@/records/changeRecord';
import { seenInForm } from '@/records/checkIsSeen';
import { createOnce } from '@/records/createOnce';
import { readFrom } from '@/records/readFrom';
import { tellCreated, tellRemoved, tellStored } from '@/records/stored';
import { useRemoval } from '@/records/useRemoval';
import { useSubmit } from '@/records/useSubmit';
import { endTutorialStep, sendStep } from '@/services/getStarted';
import { back, gotoRoute, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { uncheckedPath } from '@/services/rest/endpoints';
import { postRequest } from '@/services/rest/restClient';
import { selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { formatDefinitionHours } from '../definitionHours';
import type { ShiftAssignment } from '../records';
import { complete, type ShiftValues, shiftFields, toBody, toValues } from './shiftValues';

/** With an id, the list answers with this one record alone. */
export const DETAIL = uncheckedPath<ShiftAssignment>('shift/list-shift-assignment-with-shift-v2');

/** A new shift closes the form. A known one stays open, to be changed further. */
export function useShiftSaving({ componentId, assignment, from_started_step }: PropsOf<'ADD_SHIFT'>) {
  const { formatMessage } = useIntl();
  const privileges = useSelector(selectors.getPrivilege);
  const { busy, submit } = useSubmit();
  const removal = useRemoval(componentId);

  function create(values: ShiftValues) {
    const body = toBody(values);
    const send = (mark: object) =>
      createOnce(
        'shift/create-shift-and-assign-shift',
        { ...body, ...mark },
        {
          path: 'shift/list-shift-assignment-with-shift-v2',
          // Others may add the same hours for their own branch, which the list doesn't show.
          nameOf: ({ title, shift }) => `${title ?? shift.name} (${formatDefinitionHours(shift)})`,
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

  const readKnown = (listed: ShiftAssignment) => async () => {
    const detail = await readFrom(DETAIL, { id: listed.id })();
    return detail && complete(listed, detail);
  };

  function update(listed: ShiftAssignment, edits: Edits<ShiftValues>) {
    const save = () =>
      changeRecord({
        ...edits,
        fields: shiftFields,
        read: readKnown(listed),
        toValues,
        write: async (values, known) =>
          (await postRequest('shift/update-shift-assignment-with-shift', toBody(values, known))).data,
      });
    return submit(() => behindSpinner(save()), {
      onSent({ kept }) {
        showBriefMessage(formatMessage(Messages.update_shift_success));
        tellStored('shift', kept);
      },
    });
  }

  const remove = (recorded: ShiftValues) =>
    assignment &&
    removal.remove({
      name: assignment.title,
      seen: seenInForm(recorded, readKnown(assignment), toValues),
      path: 'shift/delete-shift-assignment-with-shift',
      body: { shift_id: assignment.shift.id, shift_assignment_id: assignment.id },
      notice: Common.delete_shift_success,
      onRemoved: () => tellRemoved('shift', assignment.id),
    });

  return { busy: busy || removal.busy, create, update, remove };
}
