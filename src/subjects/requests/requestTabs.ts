import { getRequest } from '@/services/rest/restClient';
import { getSession } from '@/services/session';
import type { RequestFilter, RequestTab } from '@/state';

/** By session, because each person has other ones in each workplace. */
const latest = new WeakMap<object, readonly RequestTab[]>();

/** What the request list begins with: home has usually counted the requests before. */
export const getLatestRequestTabs = () => latest.get(getSession());

/** The status tabs of the request list with their numbers; undefined if the service returns none. */
export async function fetchRequestTabs(query: RequestFilter) {
  const session = getSession();
  const path = 'request/employee-shift-request-tabs';
  const options = { quiet: true, areListsIndexed: true };
  const { data } = await getRequest(path, query, options);
  if (!Array.isArray(data) || !data.length) return;
  latest.set(session, data);
  return data;
}
