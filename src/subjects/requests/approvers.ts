import { Form } from '@/platform/files/form';
import type { Query } from '@/records/usePages';
import type { Id } from '@/state';

/** A level of approval. Its other fields go back to the service as they came. */
export interface ApprovalStep {
  /** Counts from 0. */
  readonly step_index: number;
  readonly [field: string]: unknown;
}

/** With `is_type_onleave`, `type` is a kind of leave. That mark is only for the app. */
export type RequestBody = Form | Readonly<Record<string, unknown>>;

export function readField(body: RequestBody, ...names: readonly string[]) {
  if (body instanceof Form) return body.parts.findLast(([name]) => names.includes(name))?.[1];
  return names.map(name => body[name]).find(value => value !== undefined);
}

/** What the service must know of a request to list those who may approve it at this level. */
export function approverQuery(body: RequestBody, step: ApprovalStep) {
  const type = readField(body, 'is_type_onleave') ? 'onleave' : readField(body, 'request_type', 'type');
  const subTypes = ['sub_request_type', 'sub_request_type_id'].map(name => [
    name,
    readField(body, name) ?? step[name],
  ]);
  return {
    ...step,
    ...Object.fromEntries(subTypes),
    request_type: type ?? '',
    user_id: readField(body, 'from_user_id', 'user_id') ?? '',
  } as Query;
}

const FIELD = 'chosen_approval_process_approvers';

/** What is asked for, whoever approves it. */
export function wishOf(body: RequestBody) {
  const isForm = body instanceof Form;
  const fields = isForm ? body.parts : Object.entries(body);
  // People choose the sub-type of a form; that of leave comes from the service.
  const others = isForm
    ? /^chosen_approval_process/
    : /^(chosen_approval_process|is_type_onleave|sub_request_type|is_force_create)/;
  return fields.filter(([name]) => !others.test(name));
}

export function withApprovers(
  body: RequestBody,
  approvers: readonly (ApprovalStep & { readonly user_id: Id })[],
): RequestBody {
  if (body instanceof Form)
    return approvers.reduce(
      (form, { step_index, user_id }, at) =>
        form.set(`${FIELD}[${at}][step_index]`, step_index).set(`${FIELD}[${at}][user_id]`, user_id),
      body,
    );
  const { is_type_onleave: _, ...fields } = body;
  return approvers.length ? { ...fields, [FIELD]: approvers } : fields;
}
