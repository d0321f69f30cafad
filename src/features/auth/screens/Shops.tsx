import { StyleSheet, View } from 'react-native';
import { useRecord } from '@/records/useRecord';
import { toNationalNumber } from '@/services/words/phoneNumber';
import type { Id, PreLoginShop } from '@/state';
import { theme } from '@/theme';
import { EmptyState } from '@/ui/states/EmptyState';
import { Loaded } from '@/ui/states/Loaded';
import { ShopCard } from './ShopCard';

export interface Owner {
  readonly email?: string;
  /** In its national form, although older records still contain the dial code. */
  readonly phone?: string;
  /** Digits without a "+". */
  readonly phone_code?: Id;
}

interface ShopsProps {
  readonly shops: readonly PreLoginShop[];
  /** The workplace that the user is signed in to. */
  readonly here?: string;
  readonly onSelect: (shop: PreLoginShop) => void;
}

export function Shops({ shops, here, onSelect }: ShopsProps) {
  if (shops.length === 0) return <EmptyState />;
  return (
    <View style={styles.list}>
      {shops.map((shop, at) => (
        <ShopCard
          key={at}
          shop={shop}
          isCurrent={!!here && shop.shop_username === here}
          onPress={() => onSelect(shop)}
        />
      ))}
    </View>
  );
}

/** Those that the service lists for the owner. */
export function OwnShops({ owner, ...props }: Omit<ShopsProps, 'shops'> & { readonly owner: Owner }) {
  const { email, phone = '', phone_code } = owner;
  const load = useRecord('shop/list-shop', {
    email,
    phone: toNationalNumber(phone, String(phone_code ?? '')),
    phone_code,
  });
  return <Loaded load={load}>{shops => <Shops {...props} shops={shops} />}</Loaded>;
}

const styles = StyleSheet.create({ list: { gap: theme.space.card } });
