import { IconSelectSeveral } from '@/icons/requestDetail';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { theme } from '@/theme';
import { filterButton } from '@/ui/bars/barButtons';

interface Page {
  readonly canSelect: boolean;
  readonly isSelecting: boolean;
  readonly filteredBy: string;
  readonly start: () => void;
  readonly stop: () => void;
  readonly selectAll: () => unknown;
  readonly openFilter: () => void;
}

/**
 * The buttons of the top bar, which depend on whether several requests are being selected. They don't depend on
 * the list: each new page of it would draw the bar again.
 */
export function buttonsOf({ canSelect, isSelecting, filteredBy, start, stop, selectAll, openFilter }: Page) {
  const { formatMessage } = getIntl();
  if (isSelecting)
    return {
      leftButtons: [{ label: formatMessage(Common.cancel), onPress: stop }],
      buttons: [
        {
          label: formatMessage(Common.select_all),
          icon: <IconSelectSeveral color={theme.colorPrimary} />,
          onPress: selectAll,
        },
      ],
    };
  const select = {
    label: formatMessage(Common.select),
    icon: <IconSelectSeveral />,
    onPress: start,
  };
  const open = filterButton(openFilter, filteredBy);
  return { leftButtons: undefined, buttons: canSelect ? [select, open] : [open] };
}
