import type { IncomingHttpHeaders } from 'node:http';
import type { Fields } from './body';
import { HttpError } from './reply';

/** How the next call of this kind is answered. */
export interface Plan {
  /** Method and path, written as in `Routes`. */
  readonly call: string;
  readonly status?: number;
  /** A text is sent as it is, everything else as JSON. */
  readonly body?: unknown;
  /** Milliseconds to wait first. */
  readonly delay?: number;
  /** Drops the connection before the call is handled, or after. */
  readonly lose?: 'request' | 'reply';
  readonly times?: number;
}

export interface SentCall {
  readonly call: string;
  readonly query: Readonly<Record<string, string>>;
  readonly headers: IncomingHttpHeaders;
  readonly fields: Fields;
  /** Neither a route nor a plan answers this call. */
  readonly unknown?: true;
}

const isPlan = (value: object): value is Plan => 'call' in value && typeof value.call === 'string';

export function createControls() {
  const plans: { plan: Plan; left: number }[] = [];
  const calls: SentCall[] = [];
  return {
    calls,
    plan(plan: object) {
      if (!isPlan(plan)) throw new HttpError(400);
      plans.push({ plan, left: plan.times ?? 1 });
    },
    takePlan(call: string): Plan | undefined {
      const next = plans.find(({ plan, left }) => plan.call === call && left > 0);
      if (next) next.left -= 1;
      return next?.plan;
    },
  };
}
