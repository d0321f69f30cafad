import { getIntl } from '@/messages/catalogue';
import { Form, type FormValue } from '@/platform/files/form';
import { logFile } from '@/platform/files/logFile';
import { createOnce } from '@/records/createOnce';
import type { Attachment } from '@/services/files/attachment';
import { addFiles } from '@/services/files/fileParts';
import type { CurrentUser } from '@/state';
import { readDiagnostics, readLogText } from './diagnostics';
import type { Problem } from './problems';

const CLOCKING = 'shift-in-out';

interface Ticket {
  readonly problem: Problem;
  readonly issue?: Problem['issues'][number];
  readonly message: string;
  readonly files: readonly Attachment[];
}

/** No part at all for what is missing. */
const given = <Name extends string>(name: Name, value?: FormValue | null) =>
  value ? [[name, value] as const] : [];

/** An account that was made with a phone number has it as its name, others their e-mail address. */
const phoneOf = ({ phone, username = '' }: CurrentUser) => phone || (username.includes('@') ? '' : username);

/** Sends a ticket with the log that fits its problem. The log starts anew once support has it. */
export async function sendTicket({ problem, issue, message, files }: Ticket, user: CurrentUser = {}) {
  const { formatMessage } = getIntl();
  const { name, _id, email } = user;
  const pictures = await addFiles(new Form<never>(), files, { list: 'image_list[]' });
  const log = await readDiagnostics(issue?.key);
  const form = new Form([
    ...pictures.parts,
    ['title', name ?? ''],
    ...given('username', name),
    ...given('user_id', _id),
    ...given('email', email),
    ['phone', phoneOf(user)],
    ...given('message', message),
    ['category', formatMessage(problem.label)],
    ['key', problem.type],
    ['type', issue ? formatMessage(issue.label) : 'other'],
    ...given('data', log),
  ]);
  const { data } = await createOnce('employee/employee-log-v2', form);
  // Support may not have it, and needs the log then.
  if (!data) throw new Error('No ticket in the reply');
  // A ticket about tracking only borrows the log of clocks.
  if (log?.name === 'log') await logFile.removeAll().catch(() => {});
}

interface Report extends Pick<Ticket, 'message' | 'files'> {
  readonly reportType?: string;
}

/** The older kind of ticket. Only one about clocking takes the log along, as text. */
export async function sendReport({ message, files, reportType }: Report, user: CurrentUser = {}) {
  const { name = '', _id = '', username = '' } = user;
  const pictures = await addFiles(new Form<never>(), files, { list: 'image_list[]' });
  const log = reportType === CLOCKING ? await readLogText() : '';
  const form = new Form([
    ...pictures.parts,
    ['message', message],
    ['title', name],
    ['user_id', _id],
    ['username', username],
    ...given('data', log),
  ]);
  await createOnce('employee/employee-log', form);
  if (log) await logFile.removeAll().catch(() => {});
}
