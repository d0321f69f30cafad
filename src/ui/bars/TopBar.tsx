/*
 * Lays out a screen's top bar as a left side, a middle and a right side, below the top safe-area
 * inset. The widths of the sides are worked out from their buttons before drawing, so that a text
 * title can be centred between them. The left side holds either the buttons passed in or a single
 * back or close button, which calls `leaveScreen` with the screen's `id`.
 */
import { StyleSheet, View } from 'react-native';
import { IconBack } from '@/icons/controls';
import { IconClose } from '@/icons/signs';
import { Messages } from '@/messages/common';
import type { TopBarButton, TopBar as TopBarOptions } from '@/platform/navigation';
import { leaveScreen } from '@/services/navigation';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { useIntl } from '../intl';
import { useSafeArea } from '../safeArea';
import { Text } from '../Text';
import { Header } from './Header';

/**
 * An icon takes the place of the visible label, which still names the button for screen readers.
 */
const BarButton = ({ label, icon, disabled = false, onPress }: TopBarButton) => (
  <Pressable aria-label={label} disabled={disabled} onPress={() => void onPress()} style={styles.button}>
    {icon ?? (
      <Text weight="semiBold" color={disabled ? 'neutral40' : 'primary'} align="center" numberOfLines={2}>
        {label}
      </Text>
    )}
  </Pressable>
);

/**
 * Reckons the width from the kind of button instead of measuring it: an icon counts as
 * `theme.touch`, a text as 80. Two text buttons give 160, no buttons give 0.
 */
const widthOf = (buttons: readonly TopBarButton[]) =>
  buttons.reduce((width, { icon }) => width + (icon ? theme.touch : 80), 0);

interface Props extends TopBarOptions {
  readonly id: string;
  readonly canGoBack: boolean;
  readonly isModal?: boolean;
}

export function TopBar({
  id,
  canGoBack,
  isModal = false,
  title,
  borderless,
  backButton = true,
  leftButtons,
  rightButtons = [],
}: Props) {
  const { formatMessage } = useIntl();
  const { top } = useSafeArea();
  // An empty string doesn't count as text: the middle then stays empty and each side keeps its own
  // width.
  const isText = typeof title === 'string' && title !== '';
  // An empty `leftButtons` array also hides the back button, since an array is truthy. Where the
  // screen is a modal that can go back, the back arrow wins over the close icon.
  const hasBackButton = !leftButtons && (canGoBack || isModal) && backButton;
  const left = hasBackButton ? theme.touch : widthOf(leftButtons ?? []);
  const right = widthOf(rightButtons);
  // With a text as title both sides are as wide as the wider one, which keeps the text centred.
  const widthBeside = (own: number) => ({ width: isText ? Math.max(theme.touch, left, right) : own });
  // The label is the React key, so the labels within one side must differ.
  const draw = (button: TopBarButton) => <BarButton key={button.label} {...button} />;
  return (
    <View style={[styles.bar, borderless && styles.borderless, { paddingTop: top }]}>
      <View style={[styles.side, widthBeside(left)]}>
        {leftButtons?.map(draw)}
        {hasBackButton && (
          <BarButton
            label={formatMessage(canGoBack ? Messages.back : Messages.close)}
            icon={canGoBack ? <IconBack /> : <IconClose />}
            onPress={() => leaveScreen(id)}
          />
        )}
      </View>
      <View style={styles.middle}>{isText ? <Header title={title} /> : title || null}</View>
      <View style={[styles.side, styles.right, widthBeside(right)]}>{rightButtons.map(draw)}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: theme.space.tight,
    borderBottomWidth: 1,
    borderColor: theme.colorNeutral10,
    backgroundColor: theme.white,
  },
  borderless: { borderColor: theme.white },
  side: { minHeight: theme.toolbarHeight, flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  middle: { flex: 1, alignItems: 'center', paddingHorizontal: theme.space.tight },
  button: {
    minWidth: theme.touch,
    minHeight: theme.touch,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: theme.space.label,
  },
});
