import type { IncomingHttpHeaders } from 'node:http';
import type { Company, Member } from './company';
import { createSharedPart } from './company/part';
import { DAY_TIME, serverTime } from './company/serverTime';

interface Session {
  readonly id: number;
  readonly user_id: number;
  readonly type: 'web' | 'mobile';
  readonly name: string;
  readonly os: string;
  readonly last_login: string;
}

/** Where people are signed in, by the id that the tokens of a session carry. Null once it was ended. */
const sessionsOf = createSharedPart(() => new Map<string, Session | null>());

function readDevice({ device = '' }: IncomingHttpHeaders) {
  try {
    return JSON.parse(Buffer.from(String(device), 'base64').toString());
  } catch {
    return {};
  }
}

/** Notes the device of a session with its first call. */
export function noteSession(company: Company, key: string, member: Member, headers: IncomingHttpHeaders) {
  const sessions = sessionsOf(company);
  if (sessions.has(key)) return;
  const { id, name = '', os = '' } = readDevice(headers);
  sessions.set(key, {
    id: 900_001 + sessions.size,
    user_id: member.user_id,
    type: id === 'web' ? 'web' : 'mobile',
    name,
    os,
    last_login: serverTime().format(DAY_TIME),
  });
}

/** The user of a session that has made a call. They stay signed in when their phone number changes. */
export const ownerOf = (company: Company, key: string) => sessionsOf(company).get(key)?.user_id;

export const hasEnded = (company: Company, key: string) => sessionsOf(company).get(key) === null;

export const listSessions = (company: Company, { user_id }: Member) =>
  [...sessionsOf(company)]
    .flatMap(([key, session]) => (session?.user_id === user_id ? [{ key, session }] : []))
    .reverse();

/** Returns whether there was such a session. */
export function endSession(company: Company, member: Member, id: unknown) {
  const found = listSessions(company, member).find(({ session }) => session.id === id);
  if (found) sessionsOf(company).set(found.key, null);
  return Boolean(found);
}
