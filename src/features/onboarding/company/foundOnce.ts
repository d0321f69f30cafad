import { explainFailure, NotSent } from '@/services/notices/failures';
import { getRequest, postRequest, readPage } from '@/services/rest/restClient';
import { isUnclear } from '@/services/rest/restError';
import { getStore } from '@/services/store';
import { toNationalNumber } from '@/services/words/phoneNumber';
import { isSameText } from '@/services/words/text';
import { type Id, selectors } from '@/state';

export type Tokens = Readonly<Partial<Record<'api_token' | 'token' | 'refresh_token', string>>>;

export interface Attempt {
  readonly name: string;
  /** The workplaces that there were before. */
  readonly known: readonly Id[];
}

async function fetchWorkplaces() {
  const { email, phone = '', phone_code = '' } = selectors.getUserOrganization(getStore().getState()) ?? {};
  const owner = { email, phone: toNationalNumber(phone, `${phone_code}`), phone_code };
  const { data } = await getRequest('shop/list-shop', owner, { quiet: true });
  return readPage(data).items;
}
type Workplaces = Awaited<ReturnType<typeof fetchWorkplaces>>;

const stands = (workplaces: Workplaces, { name, known }: Attempt) =>
  workplaces.some(one => !known.includes(one.id) && isSameText(one.name, name));

/**
 * Founds a company, unless an earlier attempt has done so whose answer got lost; resolves to undefined then. `keep`
 * holds on to an attempt until its outcome is known, also while the app is closed.
 */
export async function foundOnce(
  body: { readonly shop_name: string },
  earlier: Attempt | undefined,
  keep: (attempt?: Attempt) => void,
) {
  const workplaces = await fetchWorkplaces().catch(error => {
    throw new NotSent(explainFailure(error));
  });
  if (earlier && stands(workplaces, earlier)) return;
  const attempt = { name: body.shop_name, known: workplaces.map(({ id }) => id) };
  keep(attempt);
  try {
    return await postRequest('auth/new-business', body, { quiet: true });
  } catch (error) {
    if (!isUnclear(error)) keep();
    else if (stands(await fetchWorkplaces().catch(() => []), attempt)) return;
    throw error;
  }
}
