import type { ClockRecord } from '../dev/service/company/clocks';
import type { Plan, SentCall } from '../dev/service/controls';
import { type SignIn, signIns } from '../dev/service/signIns';
import { createTokens } from '../dev/service/tokens';

const AN_HOUR_AGO = -3600;

/** The tokens that this person gets when signing in. */
export const tokensOf = (who: SignIn) => createTokens(signIns[who]);

/** The same, but the API token has expired. The refresh token can still renew it. */
export const expiredTokensOf = (who: SignIn) => createTokens(signIns[who], 1, AN_HOUR_AGO);

/** Controls a running stand-in service. */
export function createControl(url: string) {
  const send = async (path: string, body?: object) => {
    const reply = await fetch(`${url}/stand-in/${path}`, {
      method: body ? 'POST' : 'GET',
      body: JSON.stringify(body),
    });
    if (!reply.ok) throw new Error(`The stand-in service refused "${path}" with status ${reply.status}`);
    return reply.json();
  };
  const calls = async (wanted?: string) => {
    const sent: SentCall[] = await send('calls');
    return wanted ? sent.filter(({ call }) => call === wanted) : sent;
  };
  return {
    /** Decides how the next call of this kind is answered: `next('GET shop/detail', { status: 500 })`. */
    next: async (call: string, reply: Omit<Plan, 'call'>) => {
      await send('next', { call, ...reply });
    },
    /** Sends a change over a realtime channel. Resolves to the number of subscriptions that received it. */
    tell: async (name: string, data: object): Promise<number> => (await send('notice', { name, data })).data,
    /** Breaks every realtime connection. If `silently` is set, the clients don't notice. */
    cut: async (silently = false) => {
      await send('cut', { silently });
    },
    /** What the client has sent since the reset, in order: everything, or one kind of call. */
    calls,
    /** The clock events that count, in the order in which the service has received them. */
    clocks: (): Promise<ClockRecord[]> => send('clocks'),
    reset: async () => {
      await send('reset', {});
    },
    /** Fails if the client has made a call that the service doesn't know. */
    refuseUnknownCalls: async () => {
      const unknown = (await calls()).filter(sent => sent.unknown).map(({ call }) => call);
      if (unknown.length) throw new Error(`The stand-in service doesn't know: ${unknown.join(', ')}`);
    },
  };
}
