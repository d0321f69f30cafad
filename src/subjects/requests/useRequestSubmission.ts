import { createElement } from 'react';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { Form } from '@/platform/files/form';
import { createOnce } from '@/records/createOnce';
import type { Place } from '@/records/newRows';
import { tellCreated } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import { gotoRoute } from '@/services/navigation';
import { askIfMeant } from '@/services/notices/ask';
import { behindSpinner, showSystemConfirm } from '@/services/notices/overlays';
import type { BodyOf, Path } from '@/services/rest/endpoints';
import type { EmployeeShift } from '@/state';
import { isSet } from '@/state/rows';
import { findShifts } from '@/subjects/shifts/findShifts';
import { type ApprovalStep, type RequestBody, wishOf } from './approvers';
import { type ExistingLeave, KnownLeave } from './KnownLeave';
import { type AnyListed, toPlace } from './listed';

type Flag = number | string;

/** What the service answers: the request that it has created or, with one of the flags, why there is none yet. */
export interface RequestSubmitReply {
  readonly is_empty_approvers?: Flag;
  readonly error_message?: string;
  readonly is_choosing_approvers_required?: Flag;
  readonly steps?: readonly ApprovalStep[];
  /** For whom it has not been created. */
  readonly error_user?: string;
  /** Of a leave, which needs it for its approvers. */
  readonly sub_request_type_id?: number;
  /** There is leave on that day already. */
  readonly is_duplicated?: Flag | boolean;
  readonly data?: ExistingLeave;
}

/** Where requests are created, each type at its place. */
export type RequestPath =
  | 'request/make-request'
  | 'request/create-meal-request'
  | 'onleave/add'
  | 'allowance/add-employee-overtime'
  | 'allowance/add-allowance-to-employee';

export interface Submission {
  readonly api?: RequestPath;
  /** Called for every attempt. */
  readonly toBody: () => RequestBody | Promise<RequestBody>;
  /** People are asked before it is sent for one that was deleted since it was chosen. */
  readonly shifts?: readonly EmployeeShift[];
  /** What people read meanwhile, if it may take long. */
  readonly waiting?: string;
  /** Under which the list of requests shows it, if the body doesn't say. */
  readonly type?: string;
  /** That of the form. Without it, people are asked about all that is new after a lost answer. */
  readonly listed?: AnyListed;
  /** Where it appears, if not in the list of requests. */
  readonly place?: Place<Path>;
  readonly onCreated: (created: RequestSubmitReply) => void;
  /** What is sent once the approvers have been chosen, if not the same to the same place. */
  readonly toSecond?: (
    reply: RequestSubmitReply,
    first: RequestBody,
  ) => { readonly api?: RequestPath; readonly param?: RequestBody };
  /** For the chooser of approvers, which all others open here. */
  readonly onSteps?: (steps: readonly ApprovalStep[]) => void;
}

function refuse(reason?: string) {
  const { formatMessage } = getIntl();
  showSystemConfirm({
    content: reason || formatMessage(Messages.sorry_somethingwrong),
    modalType: 'error',
    leftButtonText: formatMessage(Messages.ok),
    cancelable: false,
  });
}

interface Sent {
  readonly param: RequestBody;
  readonly reply: RequestSubmitReply;
}

const askAboutDuplicate = (leave: ExistingLeave = {}) =>
  askIfMeant(createElement(KnownLeave, { leave }), getIntl().formatMessage(Messages.send));

/**
 * Sends whatever has to be approved. If the user has to say by whom, another screen asks for it and sends the same
 * again. The form stays as it is until `onCreated`, and can send again after everything else.
 */
export function useRequestSubmission() {
  const { busy, submit } = useSubmit();

  function send({ api = 'request/make-request', toBody, waiting, place, ...then }: Submission) {
    const { type, listed, shifts } = then;
    async function post(more?: object): Promise<Sent> {
      if (shifts) await findShifts(shifts);
      const body = await toBody();
      const param = more && !(body instanceof Form) ? { ...body, ...more } : body;
      const options = { content: wishOf(param), needsRecord: true };
      // Each form is held to the fields of its type.
      const fields = param as BodyOf<'POST', RequestPath>;
      const { data } = await createOnce(
        api,
        fields,
        place ?? toPlace({ body: param, type, listed }),
        options,
      );
      return { param, reply: data ?? {} };
    }
    /** Undefined if the user doesn't want the same leave twice. */
    async function create(more?: object): Promise<Sent | undefined> {
      const outcome = await behindSpinner(post(more), waiting);
      const { is_duplicated, is_empty_approvers, is_choosing_approvers_required, data } = outcome.reply;
      const isStopped = isSet(is_empty_approvers) || isSet(is_choosing_approvers_required);
      if (!isSet(is_duplicated) || isStopped) return outcome;
      return (await askAboutDuplicate(data)) ? create({ is_force_create: 1 }) : undefined;
    }
    function askForApprovers(param: RequestBody, reply: RequestSubmitReply) {
      const { steps = [] } = reply;
      if (then.onSteps) return then.onSteps(steps);
      gotoRoute('MODAL_CHOOSE_APPROVER', {
        api,
        param,
        type,
        listed,
        // Before the first try, people were asked about what others have entered.
        place: place && { ...place, isAlike: undefined },
        ...then.toSecond?.(reply, param),
        steps,
        callbackRequest: then.onCreated,
      });
    }
    return submit(create, {
      onSent(outcome) {
        if (!outcome) return;
        const { param, reply } = outcome;
        if (isSet(reply.is_empty_approvers)) return refuse(reply.error_message);
        if (isSet(reply.is_choosing_approvers_required)) return askForApprovers(param, reply);
        if (reply.error_message) return refuse(reply.error_message);
        tellCreated('request');
        then.onCreated(reply);
      },
    });
  }

  return { busy, send };
}
