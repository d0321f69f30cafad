import type { IncomingHttpHeaders } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import type { Fields } from './body';
import { type Company, createCompany } from './company';
import { companyOf } from './company/foundings';
import { SERVER_ZONE } from './company/serverTime';
import { createControls, type Plan } from './controls';
import { findRoute } from './findRoute';
import { failure, Refusal, type Reply, success } from './reply';
import { checkRight } from './rights';
import type { Call } from './route';
import { findCaller, noteSession } from './sessions';
import { isEnglish, toEnglish } from './speech';
import { readValidToken } from './tokens';

interface Request {
  readonly method: string;
  readonly path: string;
  readonly query: Readonly<Record<string, string>>;
  readonly headers: IncomingHttpHeaders;
  readonly fields: Fields;
}

/** Who makes a call, and in which session. */
function identify(company: Company, headers: IncomingHttpHeaders) {
  const claims = readValidToken('api', headers.authorization?.replace('Bearer ', ''));
  const member = claims && findCaller(company, claims);
  if (!member) return;
  noteSession(company, claims.session, member, headers);
  return { member, session: claims.session };
}

function handle(name: string, headers: IncomingHttpHeaders, call: Call): Reply {
  const route = findRoute(name);
  if (!route) return failure(404);
  if (route.foreign) return route.foreign(call);
  try {
    if (route.open) return success(route.open(call));
    const caller = identify(call.company, headers);
    if (!caller) return failure(401);
    checkRight(name, caller.member);
    const company = companyOf(call.company, caller.member);
    return success(route.signedIn({ ...call, ...caller, company }));
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return { status: 200, body: { error_code: error.error_code, message: call.say(error.message) } };
  }
}

function planned({ status, body }: Plan): Reply | undefined {
  if (body !== undefined) return { status: status ?? 200, body };
  return status === undefined ? undefined : failure(status);
}

/** Sends a change to everybody who listens to this channel, in the caller's language. */
type Tell = (channel: string, data: unknown, caller: IncomingHttpHeaders) => unknown;

/** Holds the made-up company, and the replies that tests have planned. */
export function createApi(tell: Tell = () => {}) {
  let company = createCompany();
  let controls = createControls();

  return {
    /** Answers the calls that control the stand-in service, made by tests or by developers. */
    control(name: string, fields: Fields): Reply {
      switch (name) {
        case 'GET /stand-in/calls':
          return { status: 200, body: controls.calls };
        case 'GET /stand-in/clocks':
          return { status: 200, body: company.clocks };
        case 'POST /stand-in/next':
          controls.plan(Object.fromEntries(fields));
          return success(null);
        case 'POST /stand-in/reset':
          company = createCompany();
          controls = createControls();
          return success(null);
        default:
          return failure(404);
      }
    },

    /** If there is no reply, the connection is dropped. */
    async answer({ method, path, query, headers, fields }: Request): Promise<Reply | undefined> {
      const name = `${method} ${path.replace('/api/v4/', '')}`;
      const plan = controls.takePlan(name);
      const known = plan || findRoute(name);
      controls.calls.push({ call: name, query, headers, fields, ...(!known && { unknown: true }) });

      // What is still waiting at a reset must not change the next company, whose records have the same ids.
      const asked = company;
      // Doesn't keep the process alive after the tests have ended.
      if (plan?.delay) await wait(plan.delay, undefined, { ref: false });
      if (plan?.lose === 'request') return;
      const [id = ''] = path.split('/').filter(Boolean).slice(-1);
      const say = (text: string) => (isEnglish(headers) && toEnglish(text)) || text;
      const timezone = String(headers.timezone ?? SERVER_ZONE);
      const origin = `http://${headers.host}`;
      const body = Object.fromEntries(fields);
      const call = {
        company: asked,
        query,
        body,
        fields,
        origin,
        id,
        say,
        timezone,
        tell: (channel: string, data: unknown) => tell(channel, data, headers),
      };
      const reply = (plan && planned(plan)) ?? handle(name, headers, call);
      return plan?.lose ? undefined : reply;
    },
  };
}
