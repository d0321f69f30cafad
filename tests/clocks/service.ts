import type { createApi } from '../../dev/service/api';
import type { Company, createCompany } from '../../dev/service/company';
import type { ClockRecord } from '../../dev/service/company/clocks';
import { signIns } from '../../dev/service/signIns';
import type { createTokens } from '../../dev/service/tokens';
import { createMachine } from './machine';
import { createModules } from './modules';
import type { Time } from './time';
import { worker } from './week';

type Api = ReturnType<typeof createApi>;
type Request = Parameters<Api['answer']>[0];

let time: Time;

/** The stand-in service, without a network around it. */
const { globals, wait } = createMachine({
  now: () => time.now(),
  after: (ms, work) => time.after(ms, work),
  cancel: id => time.cancel(id),
});
const load = createModules(globals, name => {
  if (name === 'node:timers/promises') return { setTimeout: wait };
  return name === './company' ? { createCompany: copyCompany } : undefined;
});

let company: Company | undefined;
let current: Company;
let own: Pick<Company, 'shifts' | 'isPatient'> = { shifts: [] };

/** Planning a year of shifts takes long. The routes replace entries, but never change them. */
function copyCompany(): Company {
  company ??= load<{ createCompany: typeof createCompany }>('./dev/service/company/index').createCompany();
  const { shifts, members, notifications } = company;
  current = {
    ...company,
    shifts: [...shifts.filter(({ user_id }) => user_id !== worker.user_id), ...own.shifts],
    isPatient: own.isPatient,
    members: [...members],
    notifications: [...notifications],
    clocks: [],
    profiles: new Map(),
    proven: new Set(),
  };
  return current;
}

/** The service at the beginning of a week. All weeks of a process share its modules. */
export function createService(itsTime: Time, plan: typeof own) {
  time = itsTime;
  own = plan;
  const { answer, control } = load<{ createApi: typeof createApi }>('./dev/service/api').createApi();
  const { createTokens: make } = load<{ createTokens: typeof createTokens }>('./dev/service/tokens');
  return {
    answer: (request: Request) => answer(request),
    /** What a manager does in the meantime. */
    manage: (path: string, body: object) =>
      answer({
        method: 'POST',
        path: `/api/v4/${path}`,
        query: {},
        headers: { authorization: `Bearer ${make(signIns.manager).api_token}` },
        fields: Object.entries(body),
      }),
    shifts: () => current.shifts.filter(({ user_id }) => user_id === worker.user_id),
    clocks: () => control('GET /stand-in/clocks', []).body as readonly ClockRecord[],
    createTokens: make,
  };
}

export type Service = ReturnType<typeof createService>;
