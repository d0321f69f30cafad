import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/signIn';
import { isRegistered } from '@/platform/navigation';
import { gotoRoute } from '@/services/navigation';
import { showSystemConfirm } from '@/services/notices/overlays';
import { eventTrack } from '@/services/reporting/analytics';
import { type PreLoginShop, selectors } from '@/state';
import { theme } from '@/theme';
import { useTopBar } from '@/ui/bars/useTopBar';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadingOverlay } from '@/ui/states/LoadingOverlay';
import { ShopCard } from './ShopCard';
import { type Owner, useShops } from './useShops';

interface Props extends Owner {
  readonly listShop?: readonly PreLoginShop[];
  readonly onSelectShop?: (shop: PreLoginShop) => void;
  /** Set if the user is signed in and is switching to another workplace. */
  readonly is_switch?: number;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    SELECT_SHOP_PRE_LOGIN: Props;
  }
}

/** Verifies the user again, by the contact details that the other workplace has for them. */
function gotoSwitch(shop: PreLoginShop, { email, phone = '', phone_code }: Owner) {
  const user = {
    email: shop.email ? email : undefined,
    phone: shop.phone?.includes(phone) ? phone : '',
    phone_code,
  };
  const defautl_sign_type = user.phone || !user.email ? 'phone' : 'email';
  gotoRoute('INPUT_PHONE_EMAIL', { mode: 'switch', shop, user, defautl_sign_type });
}

function useAddButton(componentId: string, isShown: boolean) {
  const { formatMessage } = useIntl();
  const ask = () =>
    showSystemConfirm({
      title: formatMessage(Common.announcement),
      content: formatMessage(Messages.do_you_want_create_business),
      leftButtonText: formatMessage(Common.agree),
      onPressLeftButton() {
        eventTrack('Press Create New Business');
        gotoRoute('UPDATE_COMPANY_INFO', { is_add_business: 1 });
      },
      rightButtonText: formatMessage(Common.cancel),
    });
  useTopBar(componentId, {
    title: formatMessage(Messages.choose_your_shop),
    rightButtons: isShown ? [{ label: formatMessage(Common.add), onPress: ask }] : [],
  });
}

/** Lists a user's workplaces and continues in the selected one. */
export default function SelectShop({
  listShop,
  onSelectShop,
  is_switch,
  componentId,
  ...owner
}: Props & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const here = useSelector(selectors.getUserOrganization)?.shop_username;
  const { load, fetchAll } = useShops(owner, is_switch ? undefined : (listShop ?? []));
  const isSwitch = !!is_switch && !!here;
  useAddButton(componentId, isSwitch && isRegistered('UPDATE_COMPANY_INFO'));

  if (load.phase === 'loading') return <LoadingOverlay />;
  if (load.phase === 'failed' || load.shops.length === 0)
    return (
      <View style={styles.problem}>
        <EmptyState
          emptyLabel={load.phase === 'failed' ? formatMessage(Common.sorry_somethingwrong) : undefined}
        />
        {!!is_switch && <AppButton label={formatMessage(Common.retry)} onPress={fetchAll} />}
      </View>
    );
  return (
    <ScrollView style={styles.background} contentContainerStyle={styles.list}>
      {load.shops.map((shop, at) => (
        <ShopCard
          key={at}
          shop={shop}
          isCurrent={isSwitch && shop.shop_username === here}
          onPress={() => (isSwitch ? gotoSwitch(shop, owner) : onSelectShop?.(shop))}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  background: { flex: 1, backgroundColor: theme.background },
  list: { gap: 12, padding: theme.contentPadding },
  problem: { flex: 1, padding: 24 },
});
