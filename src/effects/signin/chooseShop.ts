import { back, gotoRoute } from '@/services/navigation';
import type { PreLoginShop } from '@/state';

/** Lets a user with several workplaces choose one, then closes the list and goes on with it. */
export function chooseShop(
  listShop: readonly PreLoginShop[],
  next: (shop: PreLoginShop) => unknown,
  props?: object,
) {
  let isChosen = false;
  const onSelectShop = (shop: PreLoginShop) => {
    if (isChosen) return;
    isChosen = true;
    back();
    next(shop);
  };
  gotoRoute('SELECT_SHOP_PRE_LOGIN', { ...props, listShop, onSelectShop });
}
