import type { createApi } from '../../dev/service/api';
import type { Company, createCompany } from '../../dev/service/company';
import type { ClockRecord } from '../../dev/service/company/clocks';
import type { createTokens } from '../../dev/service/tokens';
import { createMachine } from './machine';
import { createModules } from './modules';
import type { Time } from './time';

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

/** Planning a year of shifts takes as long as half a morning. The routes replace entries, but never change them. */
function copyCompany(): Company {
  company ??= load<{ createCompany: typeof createCompany }>('./dev/service/company/index').createCompany();
  const { shifts, members, notifications } = company;
  return {
    ...company,
    shifts: [...shifts],
    members: [...members],
    notifications: [...notifications],
    clocks: [],
    profiles: new Map(),
    proven: new Set(),
  };
}

/** The service at the beginning of a morning. All mornings of a process share its modules. */
export function createService(itsTime: Time) {
  time = itsTime;
  const { answer, control } = load<{ createApi: typeof createApi }>('./dev/service/api').createApi();
  return {
    answer: (request: Request) => answer(request),
    clocks: () => control('GET /stand-in/clocks', []).body as readonly ClockRecord[],
    createTokens: load<{ createTokens: typeof createTokens }>('./dev/service/tokens').createTokens,
  };
}

export type Service = ReturnType<typeof createService>;
