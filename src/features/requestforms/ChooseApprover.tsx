/*
 * Shows one employee picker for each approval step and sends a held request again with the picks
 * merged into its body. Steps and picks are local state, tied together by the step objects
 * themselves. A send ends in one of two callbacks here: the request was created, so the page
 * closes and the caller is told, or other steps came back and the asking starts over.
 */
import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requests';
import { back } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import type { Employee } from '@/state';
import { FormEmployee } from '@/subjects/employees/FormEmployee';
import { type ApprovalStep, approverQuery, withApprovers } from '@/subjects/requests/approvers';
import { useRequestSubmission } from '@/subjects/requests/useRequestSubmission';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import type { ApproverChoiceProps } from './props';

/** Asks who approves a request at each level, and sends it again. */
export default function ChooseApprover({
  componentId,
  param,
  steps: given,
  callbackRequest,
  ...submission
}: ApproverChoiceProps & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const { busy, send } = useRequestSubmission();
  // The prop gives just the first steps; later ones arrive through onSteps.
  const [steps, setSteps] = useState(given);
  // Keyed by the step object, not its index, so a lookup succeeds only with the very objects held
  // in steps.
  const [chosen, setChosen] = useState<ReadonlyMap<ApprovalStep, Employee>>(new Map());
  const { errors, check } = useChecks(
    Object.fromEntries(steps.map(step => [step.step_index, !chosen.has(step)])),
  );
  const askForAll = () => showBriefMessage(formatMessage(Messages.please_enter_approver));

  const onPress = () =>
    check()
      ? send({
          ...submission,
          // Each pick becomes its step plus a user_id: { step_index: 0 } with employee 5 turns
          // into { step_index: 0, user_id: 5 }. The Map yields them in the order they were first
          // picked, so step_index has to tell the level, not the position.
          toBody: () =>
            withApprovers(
              param,
              [...chosen].map(([step, { id }]) => ({ ...step, user_id: id })),
            ),
          onSteps(others) {
            // The picks are sent whole, so those made for the former steps must go, or they would
            // travel along with the new ones.
            setSteps(others);
            setChosen(new Map());
            askForAll();
          },
          onCreated(created) {
            back(componentId);
            callbackRequest(created);
          },
        })
      : askForAll();

  // step_index counts from 0 and people count from 1, so index 0 is labelled level 1. Each pick
  // goes into a copy of the Map, because React skips the update when state keeps the same
  // identity.
  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(Messages.choose_approver)}
      buttons={[{ label: formatMessage(Common.send), disabled: busy, onPress }]}
    >
      {steps.map(step => (
        <FormEmployee
          key={step.step_index}
          required
          label={formatMessage(Messages.approver_level, { level: step.step_index + 1 })}
          list={{
            onePage: true,
            api: 'request/approver-list-for-choosing',
            params: approverQuery(param, step),
          }}
          selected={chosen.get(step)}
          error={errors[step.step_index]}
          onSelect={employee => setChosen(new Map(chosen).set(step, employee))}
        />
      ))}
    </FormPage>
  );
}
