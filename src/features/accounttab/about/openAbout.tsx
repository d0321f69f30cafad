/*
 * Builds the menu about the app and opens it on the general list screen. Rows are first described
 * by a message and an open function, then turned into the titles and functions that the list
 * takes. A falsy open marks what can't be done here: the update check on the web, and the rating
 * where there is no store page.
 */
import { Platform } from 'react-native';
import {
  IconAboutInfo,
  IconDateField,
  IconHelpQuestion,
  IconMegaphone,
  IconRateStar,
  IconRefreshArrows,
  IconSupportAgent,
} from '@/icons/accountMenu';
import { Messages } from '@/messages/aboutApp';
import { Messages as Account } from '@/messages/accounttab';
import { Messages as Common } from '@/messages/common';
import { updates } from '@/platform/app/updates';
import { addresses } from '@/platform/config';
import { device } from '@/platform/device';
import { gotoRoute } from '@/services/navigation';
import { openLink } from '@/services/navigation/openLink';
import { tellFailure } from '@/services/notices/failures';
import { paint } from '@/theme/palette';
import { Text } from '@/ui/Text';
import type { TabContext } from '../destinations';
import { storePage } from '../storePage';
import { checkForUpdate } from './checkForUpdate';
import { askForRating } from './rating';

const size = { width: 20, height: 20 };

/** Browsers always load the newest version. */
const check = Platform.OS !== 'web' && (() => checkForUpdate().catch(error => tellFailure(error, true)));

/** What can't be opened on this device is left out. */
function rows({ formatMessage }: TabContext) {
  // The locale comes from the translated messages themselves, so the site and the guide are asked
  // for in the language that the app is showing.
  const lang = formatMessage(Common.locale);
  // The order of these entries is the order of the menu, since the step below only leaves rows
  // out.
  const all = [
    {
      message: Messages.about_hoxly,
      icon: <IconAboutInfo />,
      open: () => openLink(`${addresses.site}about?lang=${lang}`),
    },
    {
      message: Messages.check_for_update,
      icon: <IconRefreshArrows {...size} />,
      open: check,
      rightComponent: <Text look="note">{`${device.getAppVersion()}${updates.getLabel()}`}</Text>,
    },
    {
      message: Messages.report_bug,
      icon: <IconHelpQuestion {...size} />,
      open: () => gotoRoute('HELP_AND_SUPPORT'),
    },
    {
      message: Messages.support,
      icon: <IconSupportAgent />,
      open: () => openLink(`${addresses.guide}?lang=${lang}`),
    },
    {
      message: Messages.introduce_hoxly,
      icon: <IconMegaphone />,
      open: () => gotoRoute('INTRODUCE_APP_HOXLY'),
    },
    { message: Common.account_app_rate, icon: <IconRateStar {...size} />, open: storePage && askForRating },
    {
      message: Messages.book_a_consultation,
      icon: <IconDateField {...size} color={paint.blue} />,
      open: () => gotoRoute('BOOK_A_CONSULTATION'),
    },
  ];
  // On the web check is false, so its row yields an empty array and vanishes. For the others,
  // message becomes title and open becomes function, while icon and rightComponent pass through
  // unchanged.
  return all.flatMap(({ message, open, ...row }) =>
    open ? [{ ...row, title: formatMessage(message), function: open }] : [],
  );
}

/** The menu about the app and its maker. */
export const openAbout = (tab: TabContext) =>
  gotoRoute('LIST_MENU', { title: tab.formatMessage(Account.about_app), option: rows(tab) });
