import { Form } from '@/platform/files/form';
import type { Place } from '@/services/rest/createOnce';
import { getStore } from '@/services/store';
import { type EmployeeRequest, type Id, selectors } from '@/state';
import { isSameId } from '@/state/rows';
import { type RequestBody, readField, wishOf } from './approvers';
import { rowsOf } from './cardRows';

/** What has an address of its own is sent without its type. Allowances name their parent instead. */
const types: Readonly<Record<string, string>> = {
  'onleave/add': 'onleave',
  'allowance/add-employee-overtime': 'overtime',
  'tam-ung': 'advance',
  'ky-luat': 'discipline',
  thuong: 'bonus',
};

/** The service keeps some days with a time. */
const tidy = (value: unknown) =>
  `${value ?? ''}`
    .replace(/\s+/g, ' ')
    .replace(/ 00:00:00$/, '')
    .trim();
const valuesOf = (value: unknown): readonly string[] =>
  typeof value === 'object' && value ? Object.values(value).flatMap(valuesOf) : [tidy(value)];

/** The texts, sums and days in which requests of one type differ. */
function tellingOf(sent: RequestBody) {
  const find = (fields: readonly (readonly [string, unknown])[]): readonly string[] =>
    fields.flatMap(([name, value]) => {
      if (typeof value === 'object' && value) return sent instanceof Form ? [] : find(Object.entries(value));
      return /(reason|content|note|title|purpose|name|price|amount|date|day)\]?$/.test(name)
        ? tidy(value)
        : [];
    });
  return find(wishOf(sent)).filter(Boolean);
}

/** The list in which a new request waits for its approval: those of the same type, for the same person. */
export function placeOf(sent: RequestBody, api: string): Place<'request/list-request'> {
  const own = selectors.getUserOrganization(getStore().getState());
  const [first] = (readField(sent, 'user_ids') ?? []) as readonly Id[];
  const user_id = (readField(sent, 'user_id', 'from_user_id') ?? first) as Id | undefined;
  const isOwn = !user_id || isSameId(user_id, own?.user_id) || isSameId(user_id, own?.id);
  const type = types[api] ?? types[String(readField(sent, 'parent_alias'))] ?? readField(sent, 'type');
  return {
    path: 'request/list-request',
    query: { status: 0, ...(type && { type: String(type) }) },
    // Somebody may decide on it before the next try.
    later: [{ status: 1 }, { status: -1 }],
    search: isOwn ? { my_request: 1 } : { user_id },
    isOwn(request) {
      const values = valuesOf(request);
      return tellingOf(sent).every(text => values.includes(text));
    },
    nameOf: request =>
      rowsOf(request as object as EmployeeRequest)
        .flat()
        .flatMap(({ value }) => value || [])
        .join(', '),
  };
}
