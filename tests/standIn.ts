import { type Service, startService } from '../dev/service';
import type { SignIn } from '../dev/service/signIns';
import { createControl, expiredTokensOf, tokensOf } from './control';

/**
 * Runs a stand-in service for the tests of a file. The company is reset before each test, and a call that the
 * service doesn't know fails the test.
 */
export function useStandIn() {
  let service: Service;
  let control: ReturnType<typeof createControl>;

  beforeAll(async () => {
    service = await startService();
    control = createControl(service.url);
    globalThis.HOXLY_SERVICE = service.url;
  });
  beforeEach(() => control.reset());
  afterEach(() => control.refuseUnknownCalls());
  afterAll(async () => {
    globalThis.HOXLY_SERVICE = undefined;
    await service.stop();
  });

  return {
    get url() {
      return service.url;
    },
    next: (...args: Parameters<typeof control.next>) => control.next(...args),
    calls: (wanted?: string) => control.calls(wanted),
    clocks: () => control.clocks(),
    tell: (...args: Parameters<typeof control.tell>) => control.tell(...args),
    cut: (silently?: boolean) => control.cut(silently),
    reset: () => control.reset(),
    tokens: tokensOf,
    /** What a colleague sends from their own phone meanwhile. */
    postAs: (who: SignIn, path: string, body: object) =>
      fetch(`${service.url}/api/v4/${path}`, {
        method: 'POST',
        headers: { authorization: `Bearer ${tokensOf(who).api_token}`, 'content-type': 'application/json' },
        body: JSON.stringify(body),
      }),
    expiredTokens: expiredTokensOf,
  };
}

export type StandIn = ReturnType<typeof useStandIn>;
