import type { createApi } from '../../dev/service/api';
import type { ClockRecord } from '../../dev/service/company/clocks';
import type { createTokens } from '../../dev/service/tokens';
import { createMachine } from './machine';
import { createModules } from './modules';
import type { Time } from './time';

export type Api = ReturnType<typeof createApi>;
type Request = Parameters<Api['answer']>[0];

/** The stand-in service, without a network around it. */
export function createService(time: Time) {
  const { globals, wait } = createMachine(time);
  const load = createModules(globals, name =>
    name === 'node:timers/promises' ? { setTimeout: wait } : undefined,
  );
  const { answer, control } = load<{ createApi: typeof createApi }>('./dev/service/api').createApi();
  return {
    answer: (request: Request) => answer(request),
    clocks: () => control('GET /stand-in/clocks', []).body as readonly ClockRecord[],
    createTokens: load<{ createTokens: typeof createTokens }>('./dev/service/tokens').createTokens,
  };
}

export type Service = ReturnType<typeof createService>;
