import { StyleSheet, View } from 'react-native';
import { IconFilter } from '@/icons/lists';
import { IconSelectSeveral } from '@/icons/requestDetail';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { theme } from '@/theme';
import type { useRequestFilter } from './useRequestFilter';
import type { useSelecting } from './useSelecting';

interface Page {
  readonly canSelect: boolean;
  readonly selecting: ReturnType<typeof useSelecting>;
  readonly filter: Pick<ReturnType<typeof useRequestFilter>, 'isOn' | 'open'>;
}

/** The buttons of the top bar, which depend on whether several requests are being selected. */
export function buttonsOf({ canSelect, selecting, filter }: Page) {
  const { formatMessage } = getIntl();
  if (selecting.selected)
    return {
      leftButtons: [{ label: formatMessage(Common.cancel), onPress: selecting.stop }],
      buttons: [
        {
          label: formatMessage(Common.select_all),
          icon: <IconSelectSeveral color={theme.colorPrimary} />,
          onPress: selecting.selectAll,
        },
      ],
    };
  const select = {
    label: formatMessage(Common.select),
    icon: <IconSelectSeveral />,
    onPress: selecting.start,
  };
  const open = {
    label: formatMessage(Lists.filter),
    icon: (
      <View>
        <IconFilter color={theme.colorSecondary} />
        {filter.isOn && <View style={styles.dot} />}
      </View>
    ),
    onPress: filter.open,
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
