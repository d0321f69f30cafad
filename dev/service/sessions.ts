import type { IncomingHttpHeaders } from 'node:http';
import type { Company, Member } from './company';
import { createSharedPart } from './company/part';
import { DAY_TIME, serverTime } from './company/serverTime';
import type { Claims } from './tokens';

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

/** Whom a token identifies, unless that session has ended or they were removed from the company. */
export function findCaller(company: Company, { session, phone, shop_id }: Claims) {
  const known = sessionsOf(company).get(session);
  if (known === null) return;
  // They stay signed in when their phone number changes. People without one may share it with others of their
  // workplace, who were put before them.
  return company.members.findLast(
    member =>
      member.shop_id === shop_id && (known ? member.user_id === known.user_id : member.phone === phone),
  );
}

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
