import { StyleSheet, View } from 'react-native';
import { IconFilter } from '@/icons/lists';
import { IconMoreDots } from '@/icons/records';
import { IconPlus } from '@/icons/signs';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import type { TopBarButton } from '@/platform/navigation';
import { theme } from '@/theme';

/** The buttons that many top bars have. */

type OnPress = TopBarButton['onPress'];

export const addButton = (onPress: OnPress): TopBarButton => ({
  label: getIntl().formatMessage(Messages.add),
  icon: <IconPlus color={theme.colorPrimary} />,
  onPress,
});

export const moreButton = (onPress: OnPress): TopBarButton => ({
  label: getIntl().formatMessage(Messages.more),
  icon: <IconMoreDots color={theme.colorSecondary} />,
  onPress,
});

/** While the list below is filtered, it has a dot and says by what. */
export const filterButton = (onPress: OnPress, chosen: string): TopBarButton => ({
  label: [getIntl().formatMessage(Lists.filter), chosen].filter(Boolean).join(': '),
  icon: (
    <View>
      <IconFilter color={theme.colorSecondary} />
      {chosen !== '' && <View style={styles.dot} />}
    </View>
  ),
  onPress,
});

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
