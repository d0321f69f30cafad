import type { HttpRequest, Send } from '@/platform/network/http.types';
import type { Machine } from './machine';
import type { Random } from './random';
import type { Report } from './report';
import type { Service } from './service';

/** What can happen to a call on its way. "late" means that the service still gets it after the app gave up. */
const troubles = [
  'request lost',
  'request lost',
  'reply lost',
  'reply lost',
  'late',
  'slow',
  'failed',
  'failed after all',
  'refused',
  'refused in the data',
  'without data',
  'wants a photo',
  'forbidden',
  'conflict',
  'too many',
  'page',
] as const;
const statuses: Partial<Record<string, number>> = {
  forbidden: 403,
  conflict: 409,
  'too many': 429,
  page: 200,
};
type Trouble = (typeof troubles)[number];
const MINUTE = 60_000;

const answers: Partial<Record<Trouble, object>> = {
  refused: { error_code: 400, message: 'Refused' },
  'refused in the data': { error_code: 0, data: { error_code: 1, message: 'Refused' } },
  'without data': { error_code: 0, data: null },
  'wants a photo': { error_code: 0, data: { error_code: 1, message: 'Take a photo', is_image: 1 } },
};
function reply(status: number, body: unknown) {
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  return { status, statusText: '', text: async () => text, body };
}

interface Told {
  readonly error_code?: unknown;
  readonly clock_type?: string;
  readonly next_clock_type?: string;
  readonly time?: string;
  readonly timekeeper_log?: { readonly id: unknown };
}

function summarise(body: unknown) {
  const { error_code, data } = body as Told & { readonly data?: Told | null };
  const { clock_type, next_clock_type, time, timekeeper_log: last } = data ?? {};
  return JSON.stringify({
    error_code: error_code || data?.error_code,
    clock_type,
    next_clock_type,
    time,
    last: last?.id,
  });
}

function readFields({ body }: HttpRequest): [string, unknown][] {
  if (typeof body === 'string') return Object.entries(JSON.parse(body));
  return (body?.parts ?? []).map(([name, value]) => [
    name,
    typeof value === 'object' ? { name: value.name, type: value.type } : String(value),
  ]);
}

export interface Network {
  readonly state: { readonly isConnected: boolean; readonly isShaky: boolean };
  readonly service: Service;
  readonly random: Random;
  readonly report: Report | undefined;
  /** Sees each call when it leaves, and when it reaches the service. */
  readonly watch: (path: string, isThere: boolean) => void;
  readonly now: () => number;
  /** Whether the service fails to answer this, each time. */
  readonly isBroken: (path: string) => boolean;
  /** Whether nothing works at all. */
  readonly isDown: () => boolean;
  /** Whether it leaves the end of forgotten shifts to the app, which then must be able to ask. */
  readonly isPatient: boolean;
  /** Whether the next event has begun since then. A clock that comes so late would count again. */
  readonly isOver: (sentAt: number) => boolean;
  /** Called when the service has recorded a clock event. */
  readonly tell: (id: number, isLate: boolean) => void;
}

/** Carries the calls of one run of the app to the service, or doesn't. */
export function createSend({ wait }: Machine, network: Network): Send {
  const { state, service, random, report, watch, now, isBroken, isPatient, isOver, tell, isDown } = network;
  const { below, chance, pick } = random;

  const deliver = async (request: HttpRequest, isLate = false) => {
    const { pathname, searchParams } = new URL(request.url);
    watch(pathname, true);
    const headers = Object.fromEntries(
      Object.entries(request.headers).map(([name, value]) => [name.toLowerCase(), value]),
    );
    const { method } = request;
    const query = Object.fromEntries(searchParams);
    const before = service.clocks().length;
    const answer = await service.answer({
      method,
      path: pathname,
      query,
      headers,
      fields: readFields(request),
    });
    for (const { id } of service.clocks().slice(before)) tell(id, isLate);
    return reply(answer?.status ?? 500, answer?.body);
  };

  async function carry(request: HttpRequest) {
    watch(request.url, false);
    const isClock = /clock|check-(in|out)-shift/.test(request.url);
    const drawn = isClock && state.isShaky && chance(0.25) ? pick(...troubles) : undefined;
    const isInData = drawn === 'refused in the data' || drawn === 'wants a photo';
    const isAsking = /status-clock|auto-clock/.test(request.url);
    const answered = isInData && isAsking ? 'refused' : drawn;
    const isError = answered && (answers[answered] || answered.startsWith('failed') || statuses[answered]);
    const trouble = isAsking && isPatient && isError ? 'request lost' : answered;
    const name = `${request.method} ${request.url.replace(/.*shift\/|\?.*/g, '')}`;
    if (isClock) report?.(`    ${name} ${trouble ?? ''}`);
    const lost = new Error('Network request failed');
    const leftAt = now();
    await wait(10 + below(trouble === 'slow' ? 12_000 : 150));
    const hasSlept = now() > leftAt + request.timeoutMs;
    if (!state.isConnected || hasSlept || trouble === 'request lost') throw lost;
    const planned = trouble && answers[trouble];
    if (planned) return reply(200, planned);
    if (trouble && statuses[trouble])
      return reply(statuses[trouble] ?? 0, '<html>Sign in to this network</html>');
    if (isDown()) return reply(503, '<html>Service Unavailable</html>');
    if (trouble === 'failed' || isBroken(request.url)) return reply(500, 'Internal Server Error');
    if (trouble === 'late') {
      const sentAt = now();
      const delay = request.timeoutMs + below(chance(0.5) ? 200 : 300_000);
      void wait(delay).then(() => {
        // Networks don't keep what a phone has sent until it wakes.
        if (now() > sentAt + delay + MINUTE) return;
        if (isOver(sentAt) && /\/(clock-in-out|check-in|check-out)-shift$/.test(request.url)) return;
        report?.(`    ${name} arrives late`);
        return deliver(request, true);
      });
      await wait(request.timeoutMs);
      throw lost;
    }
    const answer = await deliver(request);
    await wait(10 + below(150));
    if (!state.isConnected || trouble === 'reply lost') throw lost;
    if (isClock) report?.(`    ${name}: ${summarise(answer.body)}`);
    return trouble === 'failed after all' ? reply(502, 'Bad Gateway') : answer;
  }

  return request =>
    new Promise((resolve, reject) => {
      void wait(request.timeoutMs).then(() => reject(new Error('Request timed out')));
      carry(request).then(resolve, reject);
    });
}
