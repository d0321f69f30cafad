/*
 * Lists workplaces and goes on with the one pressed, in two situations. Before sign-in the list
 * comes from the caller, and so does the handler for a press. When a signed-in user switches, the
 * list is loaded for the owner's contact details, and a press first names what leaving costs, then
 * opens the contact page in switch mode.
 */
import { useSelector } from 'react-redux';
import { attempt } from '@/effects/attempt';
import { hasWaitingClocks } from '@/effects/waitingClocks';
import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/signIn';
import { otherTabs } from '@/platform/app/otherTabs';
import { gotoRoute } from '@/services/navigation';
import { askIfMeant } from '@/services/notices/ask';
import { showSystemConfirm } from '@/services/notices/overlays';
import { eventTrack } from '@/services/reporting/analytics';
import { type PreLoginShop, selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { type Owner, OwnShops, Shops } from './Shops';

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
  // A number is kept if the other workplace's number contains it: 901000003 is found in
  // +84901000003. Containment lets the national form match one with a dial code.
  const user = {
    email: shop.email ? email : undefined,
    phone: shop.phone?.includes(phone) ? phone : '',
    phone_code,
  };
  // Phone is taken when it matches and also when neither detail does, so e-mail is the start only
  // if it is the sole match.
  const defautl_sign_type = user.phone || !user.email ? 'phone' : 'email';
  gotoRoute('INPUT_PHONE_EMAIL', { mode: 'switch', shop, user, defautl_sign_type });
}

/** What people lose or leave behind with this workplace. */
const findCosts = async () => [
  ...((await attempt(otherTabs.areOpen, false)) ? [Messages.switch_other_tabs] : []),
  ...((await hasWaitingClocks()) ? [Messages.switch_clocks_wait] : []),
];

/**
 * Takes getIntl and not the hook, because it runs in press handlers, outside rendering.
 */
const writeLines = (lines: readonly MessageEntry[]) =>
  lines.map(line => getIntl().formatMessage(line)).join('\n');

async function askToCreate() {
  const { formatMessage } = getIntl();
  // The costs are awaited before the dialog opens, so that the question and its warnings appear
  // together.
  showSystemConfirm({
    title: formatMessage(Common.announcement),
    content: writeLines([Messages.do_you_want_create_business, ...(await findCosts())]),
    leftButtonText: formatMessage(Common.agree),
    onPressLeftButton() {
      eventTrack('Press Create New Business');
      gotoRoute('UPDATE_COMPANY_INFO', { is_add_business: 1 });
    },
    rightButtonText: formatMessage(Common.cancel),
  });
}

async function agreesToLeave() {
  const costs = await findCosts();
  // Without costs there is nothing to ask, and the switch goes ahead at once.
  return !costs.length || askIfMeant(writeLines(costs), getIntl().formatMessage(Common.agree));
}

/** Lists a user's workplaces and continues in the selected one. */
export default function SelectShop({
  listShop = [],
  onSelectShop,
  is_switch,
  componentId,
  ...owner
}: Props & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const signedInTo = useSelector(selectors.getUserOrganization)?.shop_username;
  // Set only in a switch. It marks the current workplace, brings the button for adding one, and
  // makes a press switch instead of calling onSelectShop.
  const here = is_switch ? signedInTo : undefined;
  async function onSelect(shop: PreLoginShop) {
    if (!here) return onSelectShop?.(shop);
    if (await agreesToLeave()) gotoSwitch(shop, owner);
  }
  const add = { label: formatMessage(Common.add), onPress: askToCreate };
  return (
    <CardPage
      componentId={componentId}
      title={formatMessage(Messages.choose_your_shop)}
      buttons={here ? [add] : []}
    >
      {is_switch ? (
        <OwnShops owner={owner} here={here} onSelect={onSelect} />
      ) : (
        <Shops shops={listShop} onSelect={onSelect} />
      )}
    </CardPage>
  );
}
