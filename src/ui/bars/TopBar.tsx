import { StyleSheet, View } from 'react-native';
import { IconBack } from '@/icons/controls';
import { Messages } from '@/messages/common';
import { pressButton, type TopBarButton, type TopBar as TopBarOptions } from '@/platform/navigation';
import { back } from '@/services/navigation';
import { useIntl } from '../intl';
import { Pressable } from '../Pressable';
import { useSafeArea } from '../safeArea';
import { Text } from '../Text';
import { theme } from '../theme';

type ButtonProps = Omit<TopBarButton, 'id'> & { readonly onPress: () => void };

const BarButton = ({ label, icon, disabled = false, onPress }: ButtonProps) => (
  <Pressable aria-label={label} disabled={disabled} onPress={onPress} style={styles.button}>
    {icon ?? (
      <Text weight="semiBold" color={disabled ? 'neutral40' : 'primary'} align="center" numberOfLines={2}>
        {label}
      </Text>
    )}
  </Pressable>
);

const widthOf = (buttons: readonly TopBarButton[]) =>
  buttons.reduce((width, { icon }) => width + (icon ? theme.touch : 80), 0);

interface Props extends TopBarOptions {
  readonly id: string;
  readonly canGoBack: boolean;
}

export function TopBar({ id, canGoBack, title, backButton = true, leftButtons, rightButtons = [] }: Props) {
  const { formatMessage } = useIntl();
  const { top } = useSafeArea();
  // Both sides are as wide as the wider one, so that the title stands in the middle of the screen.
  const width = Math.max(theme.touch, widthOf(leftButtons ?? []), widthOf(rightButtons));
  const draw = ({ id: button, ...look }: TopBarButton) => (
    <BarButton key={button} {...look} onPress={() => pressButton(id, button)} />
  );
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={[styles.side, { width }]}>
        {leftButtons?.map(draw)}
        {!leftButtons && canGoBack && backButton && (
          <BarButton label={formatMessage(Messages.back)} icon={<IconBack />} onPress={() => back(id)} />
        )}
      </View>
      <View style={styles.middle}>
        {typeof title === 'string' ? (
          <Text
            role="heading"
            size={title.length > 24 ? 16 : 18}
            weight="semiBold"
            color="secondary"
            align="center"
            numberOfLines={2}
            style={styles.title}
          >
            {title}
          </Text>
        ) : (
          title
        )}
      </View>
      <View style={[styles.side, styles.right, { width }]}>{rightButtons.map(draw)}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 4,
    borderBottomWidth: 1,
    borderColor: theme.colorNeutral10,
    backgroundColor: theme.white,
  },
  side: { minHeight: theme.toolbarHeight, flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  middle: { flex: 1, alignItems: 'center', paddingHorizontal: 4 },
  title: { width: '100%', lineHeight: 24 },
  button: {
    minWidth: theme.touch,
    minHeight: theme.touch,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
  },
});
