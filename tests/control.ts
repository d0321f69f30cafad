import type { ClockRecord } from '../dev/service/company/clocks';
import type { Plan, SentCall } from '../dev/service/controls';
import { type SignIn, signIns } from '../dev/service/signIns';
import { createTokens } from '../dev/service/tokens';

const AN_HOUR_AGO = -3600;

/** Tokens as a sign-in of this person gives them. */
export const tokensOf = (who: SignIn) => createTokens(signIns[who]);

/** The API token has expired; the refresh token still renews it. */
export const expiredTokensOf = (who: SignIn) => createTokens(signIns[who], 1, AN_HOUR_AGO);

/** Steers a running stand-in service. */
export function createControl(url: string) {
  const send = async (path: string, body?: object) => {
    const reply = await fetch(`${url}/stand-in/${path}`, {
      method: body ? 'POST' : 'GET',
      body: JSON.stringify(body),
    });
    if (!reply.ok) throw new Error(`The stand-in service refused "${path}" with status ${reply.status}`);
    return reply.json();
  };
  const calls = (): Promise<SentCall[]> => send('calls');
  return {
    /** Decides how the next such call is answered, for example `next('GET shop/detail', { status: 500 })`. */
    next: async (call: string, reply: Omit<Plan, 'call'>) => {
      await send('next', { call, ...reply });
    },
    /** Tells of a change on a realtime channel, and gives how many subscriptions heard it. */
    tell: async (name: string, data: object): Promise<number> => (await send('notice', { name, data })).data,
    /** Breaks every realtime connection; silently, when the clients are to go on believing in it. */
    cut: async (silently = false) => {
      await send('cut', { silently });
    },
    /** What the client has sent since the reset, in order. */
    calls,
    /** What counts, in the order in which the service learnt of it. */
    clocks: (): Promise<ClockRecord[]> => send('clocks'),
    reset: async () => {
      await send('reset', {});
    },
    /** Fails when the client made a call that the service doesn't know. */
    refuseUnknownCalls: async () => {
      const unknown = (await calls()).filter(sent => sent.unknown).map(({ call }) => call);
      if (unknown.length) throw new Error(`The stand-in service doesn't know: ${unknown.join(', ')}`);
    },
  };
}
