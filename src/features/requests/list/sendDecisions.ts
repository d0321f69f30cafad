import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/requestList';
import { tellProgress } from '@/services/notices/overlays';
import { toPortions } from '@/services/rest/portions';
import { getRequest, postRequest } from '@/services/rest/restClient';
import { isGone, isUnclear } from '@/services/rest/restError';
import { isSelf } from '@/services/session/isSelf';
import type { EmployeeRequest } from '@/state';
import { isSameId, isSet } from '@/state/rows';
import { toSeen } from '../toSeen';
import { getUnsure } from '../unsure';

/**
 * Why a request isn't decided: somebody has done so, or it isn't what the user has seen. "next" waits for the user, who
 * has approved the level before.
 */
type Verdict = 1 | -1 | 'next' | 'changed' | 'gone';

export interface Decided {
  readonly request: EmployeeRequest;
  readonly verdict: Verdict;
}

function verdictOf(request: EmployeeRequest): Verdict | undefined {
  const { status, is_approvable, approval_process_history } = request;
  if (Number(status) !== 0) return Number(status) === 1 ? 1 : -1;
  // It has passed this level, and waits for others.
  if (!isSet(is_approvable)) return 1;
  const levels = Object.values(approval_process_history?.confirm_info_by_steps ?? {});
  const deciders = levels.map((level = {}) => Object.keys(level).filter(id => Number(level[id]?.status)));
  const last = deciders.filter(({ length }) => length).at(-1);
  return last?.some(id => isSelf({ id })) ? 'next' : undefined;
}

async function look(request: EmployeeRequest): Promise<Decided | []> {
  try {
    const { data } = await getRequest('request/detail', { id: request.id }, { quiet: true });
    const verdict = data ? verdictOf(data) : 'gone';
    return verdict ? { request, verdict } : [];
  } catch (error) {
    if (isGone(error)) return { request, verdict: 'gone' };
    throw error;
  }
}

/** There may be thousands. */
const AT_ONCE = 10;

async function findDecided(requests: readonly EmployeeRequest[]): Promise<readonly Decided[]> {
  if (requests.length === 0) return [];
  const found = await Promise.all(requests.slice(0, AT_ONCE).map(look));
  return [...found.flat(), ...(await findDecided(requests.slice(AT_ONCE)))];
}

type Listed = ReadonlyMap<string, EmployeeRequest>;

function findChanged(requests: readonly EmployeeRequest[], listed: Listed) {
  return requests.flatMap((request): Decided | [] => {
    const now = listed.get(String(request.id));
    if (!now || toSeen(now) === toSeen(request)) return [];
    const isNext =
      !isSameId(now.confirm_user_obj?.id, request.confirm_user_obj?.id) && isSelf(now.confirm_user_obj);
    return { request, verdict: isNext ? 'next' : 'changed' };
  });
}

const without = (requests: readonly EmployeeRequest[], decided: readonly Decided[]) => {
  const ids = new Set(decided.map(({ request }) => String(request.id)));
  return requests.filter(({ id }) => !ids.has(String(id)));
};

const toItem = ({ id, type, is_custom_request }: EmployeeRequest) => ({
  id,
  type,
  is_custom_request: isSet(is_custom_request) ? 1 : null,
});

/**
 * Decides several requests at once. The list doesn't tell their levels, and who decides two of them could decide the
 * second one by trying again: after a try that has failed on its way, each request that was sent is looked at before it
 * is sent again. Resolves to what had been `decided` or changed by then, and to the answers about all others.
 */
export async function sendDecisions(
  requests: readonly EmployeeRequest[],
  status: 1 | -1,
  listAgain: () => Promise<readonly EmployeeRequest[]>,
) {
  const { formatMessage } = getIntl();
  const open = getUnsure();
  const listed = new Map((await listAgain()).map(request => [String(request.id), request]));
  const doubtful = requests.filter(({ id }) => open.has(String(id)) || !listed.has(String(id)));
  const decided = [...(await findDecided(doubtful))];
  decided.push(...findChanged(without(requests, decided), listed));
  // The newest comes last: of two corrections of one shift, it is the one that counts.
  const left = [...without(requests, decided)].sort((one, other) => Number(one.id) - Number(other.id));
  const send = (portion: readonly EmployeeRequest[]) =>
    postRequest('request/confirm-request-v2', { items: portion.map(toItem), status });
  const replies: Awaited<ReturnType<typeof send>>[] = [];
  const sent: EmployeeRequest[] = [];
  for (const portion of toPortions(left)) {
    const done = requests.length - left.length + sent.length;
    if (sent.length) tellProgress(formatMessage(Messages.n_requests_done, { done, total: requests.length }));
    try {
      replies.push(await send(portion));
    } catch (error) {
      // One that was withdrawn just now fails them all, but those before it are decided.
      const isOpen = isUnclear(error) || isGone(error);
      for (const { id } of isOpen ? [...sent, ...portion] : sent) open.add(String(id));
      const found = isOpen ? await findDecided(portion).catch(() => []) : [];
      if (without(portion, found).length) throw error;
      decided.push(...found);
    }
    sent.push(...portion);
  }
  for (const { id } of requests) open.delete(String(id));
  return { decided, replies };
}
