import { useEffect, useEffectEvent, useState } from 'react';
import { getRequest } from '@/services/rest/restClient';
import { toNationalNumber } from '@/services/words/phoneNumber';
import type { Id, PreLoginShop } from '@/state';

export interface Owner {
  readonly email?: string;
  /** In its national form, although older records still contain the dial code. */
  readonly phone?: string;
  /** Digits without a "+". */
  readonly phone_code?: Id;
}

type Load =
  | { readonly phase: 'loading' }
  | { readonly phase: 'failed' }
  | { readonly phase: 'ready'; readonly shops: readonly PreLoginShop[] };

async function fetchShops({ email, phone = '', phone_code }: Owner) {
  const { data } = await getRequest<readonly PreLoginShop[] | undefined>('shop/list-shop', {
    email,
    phone: toNationalNumber(phone, String(phone_code ?? '')),
    phone_code,
  });
  return data ?? [];
}

/** The given workplaces, or those that the service lists for the owner. */
export function useShops(owner: Owner, given?: readonly PreLoginShop[]) {
  const [load, setLoad] = useState<Load>(given ? { phase: 'ready', shops: given } : { phase: 'loading' });

  async function fetchAll() {
    setLoad({ phase: 'loading' });
    await fetchShops(owner).then(
      shops => setLoad({ phase: 'ready', shops }),
      () => setLoad({ phase: 'failed' }),
    );
  }
  const start = useEffectEvent(() => void (given ?? fetchAll()));
  useEffect(() => start(), []);

  return { load, fetchAll };
}
