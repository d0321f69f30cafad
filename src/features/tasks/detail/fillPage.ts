import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/tasks';
import { getFileName } from '@/services/files/attachment';
import type { Person } from '@/state';
import { isApproved } from '@/subjects/approval/approval';
import { escapeHtml } from '../escapeHtml';
import type { Task, TaskFormField } from '../props';
import { cleanTable } from './cleanTable';

/** The field for whoever has filled in the form. */
const CREATOR = 'CHU_KY_NGUOI_TAO';

const nameOf = ({ key, id, _id }: TaskFormField) => `${(key === 'signature' && _id) || id}`;

function sign({ name = '', signature_image = '' }: Person) {
  const text = escapeHtml(getIntl().formatMessage(Messages.signed_form, { username: name }));
  return /^https?:/i.test(signature_image)
    ? `<img class="signature" src="${escapeHtml(signature_image)}" alt="${text}">`
    : `<i>${text}</i>`;
}

/** Everybody of a step who has approved so far. */
function signStep({ approval_process, approval_process_history }: Task, step: number) {
  const approvers = approval_process?.process?.[step]?.approvers ?? [];
  const decisions = approval_process_history?.confirm_info_by_steps;
  if (!approvers.length || !decisions) return '.......';
  const signed = approvers.filter(({ id }) => {
    const decision = decisions[step]?.[id];
    return decision && isApproved(decision);
  });
  return signed.map(person => ` ${sign(person)}`).join(',');
}

function write(field: TaskFormField, task: Task) {
  const { key, content, files = [], grade = 0 } = field;
  if (key === 'signature') {
    if (nameOf(field) !== CREATOR) return signStep(task, grade - 1);
    return task.created_user_obj ? sign(task.created_user_obj) : '';
  }
  if (key === 'attachment') return files.map(file => `<i>${escapeHtml(getFileName(file))}</i><br>`).join('');
  if (key === 'table') return cleanTable(content ?? '');
  return escapeHtml(content ?? '').replaceAll('\n', '<br>');
}

/**
 * The form's own page with the answers in their places. Each place is filled once and for all: an answer that names
 * another place stays a text, and can't get somebody's signature.
 */
export function fillPage(task: Task) {
  const { html_content, forms = [] } = task.form_info ?? {};
  const isSignature = ({ key }: TaskFormField) => key === 'signature';
  // Where a signature belongs, no other answer can stand.
  const fields = [...forms.filter(field => !isSignature(field)), ...forms.filter(isSignature)];
  const byName = new Map(fields.map(field => [nameOf(field), field]));
  return (html_content ?? '').replace(/\[\[([^[\]]+)\]\]/g, (place, name: string) => {
    const field = byName.get(name);
    return field ? write(field, task) : place;
  });
}
