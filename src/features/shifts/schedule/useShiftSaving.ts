import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/shiftForm';
import { endTutorialStep, sendStep } from '@/services/getStarted';
import { back, gotoRoute, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { selectors } from '@/state';
import { isListed } from '@/ui/earlierTry';
import { useIntl } from '@/ui/intl';
import { refresh } from '@/ui/refresh';
import { useRemoval } from '@/ui/useRemoval';
import { useSubmit } from '@/ui/useSubmit';
import type { ShiftAssignment, ShiftBody } from '../records';

const LIST = 'shift/list-shift-assignment-with-shift-v2';

/** Some replies don't tell what was saved. */
function show(saved?: ShiftAssignment, inList?: (assignment: ShiftAssignment) => void) {
  if (saved) inList?.(saved);
  else refresh();
}

/** A new shift closes the form. A known one stays open, to be changed further. */
export function useShiftSaving(opened: PropsOf<'ADD_SHIFT'>) {
  const { componentId, assignment, from_started_step } = opened;
  const { formatMessage } = useIntl();
  const privileges = useSelector(selectors.getPrivilege);
  const { busy, sent, submit } = useSubmit();
  const removal = useRemoval(componentId);

  const create = (body: ShiftBody) =>
    submit(
      () =>
        behindSpinner(
          sendStep('CREATE_SHIFTS', mark =>
            postRequest('shift/create-shift-and-assign-shift', { ...body, ...mark }),
          ),
        ),
      {
        onSent({ reply, isStep }) {
          if (from_started_step) void endTutorialStep(2);
          showBriefMessage(formatMessage(Messages.add_shift_success));
          if (isStep) return gotoRoute('Home', privileges ?? {});
          show(reply.data, opened.createCallback);
          back(componentId);
        },
        creation: {
          look: () => isListed(LIST, undefined, { title: body.shift.name }),
          finish: async () => ({ reply: { data: undefined }, isStep: false }),
        },
      },
    );

  const update = (body: ShiftBody) =>
    submit(() => behindSpinner(postRequest('shift/update-shift-assignment-with-shift', body)), {
      onSent({ data }) {
        showBriefMessage(formatMessage(Messages.update_shift_success));
        show(data, opened.updateCallback);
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
      onRemoved: () => opened.callbackDelete?.(assignment),
    });

  return { busy: busy || removal.busy, sent, save: assignment ? update : create, remove };
}
