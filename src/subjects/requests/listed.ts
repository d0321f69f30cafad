import { Form } from '@/platform/files/form';
import { isSame } from '@/records/isSame';
import type { Place } from '@/records/newRows';
import { isSelf } from '@/services/session/isSelf';
import { isSameText } from '@/services/words/text';
import type { EmployeeRequest, Id } from '@/state';
import { type RequestBody, readField } from './approvers';
import { rowsOf } from './cardRows';

/** "items[0][name]" belongs to "items". */
type ListOf<Name> = Name extends `${infer List}[${number}]${string}` ? List : never;
type Sent<Body> = Body extends Form<infer Name> ? Name : keyof Body & string;

/**
 * By what people tell a request from others of its type: the fields that are sent, and where the list of requests shows
 * them, if not under the same name.
 */
export type Listed<Body> = {
  readonly [Name in Sent<Body> | ListOf<Sent<Body>>]?:
    | (Name extends keyof EmployeeRequest ? true : never)
    | ((request: EmployeeRequest) => unknown);
};

/** The same, once it no longer matters what is sent. */
export type AnyListed = Readonly<Record<string, true | ((request: EmployeeRequest) => unknown) | undefined>>;

/** For what is sent by its id, while the list only shows its name. */
export const idByName = (
  chosen?: { readonly id: Id; readonly name?: string },
  shown?: { readonly name?: string },
) => (isSameText(chosen?.name, shown?.name) ? chosen?.id : shown?.name);

type Line = Record<string, unknown>;

function readSent(body: RequestBody, name: string): unknown {
  if (!(body instanceof Form)) return body[name];
  const own = body.parts.find(([part]) => part === name);
  if (own) return own[1];
  const lines: Line[] = [];
  for (const [part, value] of body.parts) {
    const [list, at, field = ''] = part.split(/\]?\[|\]$/);
    if (list === name) lines[Number(at)] = { ...lines[Number(at)], [field]: value };
  }
  return lines;
}

/** For a sum that nobody has entered, the service may keep 0. */
const withoutZero = (value: unknown) => (Number(value) === 0 ? '' : value);

/** The list may show more of each line than people have entered. */
function holds(shown: unknown, sent: unknown): boolean {
  if (!Array.isArray(sent)) return isSame(withoutZero(shown), withoutZero(sent));
  const lines = (shown ?? []) as readonly Line[];
  const holdsLine = (line: Line, at: number) =>
    Object.entries(line).every(
      ([name, value]) => typeof value === 'object' || holds(lines[at]?.[name], value),
    );
  return lines.length === sent.length && sent.every(holdsLine);
}

/** Whether the request is the one that was sent. */
const isListed = (request: EmployeeRequest, body: RequestBody, listed: AnyListed) =>
  Object.entries(listed).every(([name, where]) => {
    const shown = typeof where === 'function' ? where(request) : request[name as keyof EmployeeRequest];
    return holds(shown, readSent(body, name));
  });

interface Sending {
  readonly body: RequestBody;
  /** Missing if the body says it. */
  readonly type?: string;
  readonly listed?: AnyListed;
}

/** The list in which a new request waits for its approval: those of the same type, for the same person. */
export function toPlace({ body, type = String(readField(body, 'type') ?? ''), listed }: Sending) {
  const [first] = (readField(body, 'user_ids') ?? []) as readonly Id[];
  const user_id = (readField(body, 'user_id', 'from_user_id') ?? first) as Id | undefined;
  const place: Place<'request/list-request'> = {
    path: 'request/list-request',
    query: { status: 0, ...(type && { type }) },
    // Somebody may decide on it before the next try.
    later: [{ status: 1 }, { status: -1 }],
    search: !user_id || isSelf({ id: user_id }) ? { my_request: 1 } : { user_id },
    isSent: listed && (request => isListed(request, body, listed)),
    nameOf: request =>
      rowsOf(request)
        .flat()
        .flatMap(({ value }) => value || [])
        .join(', '),
  };
  return place;
}
