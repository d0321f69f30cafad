import { StyleSheet, View } from 'react-native';
import { IconFilter } from '@/icons/lists';
import { IconSelectSeveral } from '@/icons/requestDetail';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { theme } from '@/theme';

interface Page {
  readonly canSelect: boolean;
  readonly isSelecting: boolean;
  readonly isFiltered: boolean;
  readonly start: () => void;
  readonly stop: () => void;
  readonly selectAll: () => unknown;
  readonly openFilter: () => void;
}

/**
 * The buttons of the top bar, which depend on whether several requests are being selected. They don't depend on
 * the list: each new page of it would draw the bar again.
 */
export function buttonsOf({ canSelect, isSelecting, isFiltered, start, stop, selectAll, openFilter }: Page) {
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
  const open = {
    label: formatMessage(Lists.filter),
    icon: (
      <View>
        <IconFilter color={theme.colorSecondary} />
        {isFiltered && <View style={styles.dot} />}
      </View>
    ),
    onPress: openFilter,
  };
  return { leftButtons: undefined, buttons: canSelect ? [select, open] : [open] };
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: -3,
    right: -3,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: theme.colorError,
  },
});
