/*
 * Shows a list of actions either as a sheet from the bottom or as a card in the corner. Both
 * layouts close through `useMenu`: a press starts the slide out, then the screen is popped, and
 * only then does the item's callback run. Rows therefore hand their callback to `close` and don't
 * call it themselves. Leaving without a choice takes the same path with no callback.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconClose, IconRowChevron } from '@/icons/signs';
import { Messages } from '@/messages/common';
import { SlideIn } from '@/platform/motion/SlideIn';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { useIntl } from '../intl';
import { useSafeArea } from '../safeArea';
import { Text } from '../Text';
import { BottomSheet } from './BottomSheet';
import { DialogView } from './DialogView';
import { ScrollPart } from './ScrollPart';
import { useMenu } from './useMenu';

interface MenuItem {
  readonly label: string;
  /** Called after the menu has closed. */
  readonly callback?: () => void;
  /**
   * Drawn by the sliding menu only; the corner menu shows just the label.
   */
  readonly icon?: ReactNode;
  /**
   * Leaves out the chevron at the end of a row in the sliding menu.
   */
  readonly noArrow?: boolean;
  /** Draws a line above the row; only in the corner menu. */
  readonly topSeparator?: boolean;
}

interface Props {
  readonly items?: readonly MenuItem[];
  /** Opens in the upper right corner instead of sliding up. */
  readonly rightTopMenu?: boolean;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    MENU_MODAL: Props;
  }
}

interface LayoutProps {
  readonly items: readonly MenuItem[];
  readonly componentId: string;
}

/**
 * The item's `callback` arrives with the spread props but isn't used here; `onPress` has to take
 * care of it. The icon's box keeps its width without an icon, so that the labels line up.
 */
const Row = ({ label, icon, noArrow, onPress }: MenuItem & { readonly onPress: () => void }) => (
  <Pressable onPress={onPress} style={styles.row}>
    <View style={styles.icon}>{icon}</View>
    <Text weight="medium" color="secondary" numberOfLines={1} style={styles.label}>
      {label}
    </Text>
    {!noArrow && <IconRowChevron />}
  </Pressable>
);

function SlidingMenu({ items, componentId }: LayoutProps) {
  const { formatMessage } = useIntl();
  const { isLeaving, close } = useMenu('bottom', componentId);
  // `close` is wrapped each time, because the press event would otherwise be taken for the
  // callback. Cancel stands outside `ScrollPart` and stays in view while the rows scroll.
  return (
    <BottomSheet isLeaving={isLeaving} onPressOutside={() => close()}>
      <ScrollPart>
        {items.map((item, index) => (
          <Row key={index} {...item} onPress={() => close(item.callback)} />
        ))}
      </ScrollPart>
      <Row noArrow label={formatMessage(Messages.cancel)} icon={<IconClose />} onPress={() => close()} />
    </BottomSheet>
  );
}

function CornerMenu({ items, componentId }: LayoutProps) {
  const { top } = useSafeArea();
  // Has to be the same name as `from` below: it decides how long `close` waits for the slide
  // before the screen goes.
  const { isLeaving, close } = useMenu('corner', componentId);
  return (
    <>
      <Pressable aria-hidden tabIndex={-1} onPress={() => close()} style={StyleSheet.absoluteFill} />
      <SlideIn from="corner" isLeaving={isLeaving} style={[styles.corner, { top: top + 20 }]}>
        <DialogView style={styles.shrinking}>
          <ScrollPart>
            {items.map(({ label, topSeparator, callback }, index) => (
              <Pressable
                key={index}
                onPress={() => close(callback)}
                style={[styles.row, topSeparator && styles.separated]}
              >
                <Text numberOfLines={1} style={styles.label}>
                  {label}
                </Text>
              </Pressable>
            ))}
          </ScrollPart>
        </DialogView>
      </SlideIn>
    </>
  );
}

/** A menu of actions. */
export default function MenuModal({
  items = [],
  rightTopMenu,
  ...menu
}: Props & Pick<LayoutProps, 'componentId'>) {
  // Each layout calls `useMenu` itself, so changing `rightTopMenu` while the menu is open would
  // mount the other layout with a fresh closing state.
  const Layout = rightTopMenu ? CornerMenu : SlidingMenu;
  return <Layout {...menu} items={items} />;
}

/**
 * `maxHeight` limits the corner card, and `shrinking` passes that limit on to `ScrollPart`, which
 * then scrolls.
 */
const styles = StyleSheet.create({
  row: { height: 56, flexDirection: 'row', alignItems: 'center', gap: theme.space.page },
  icon: { width: 24, alignItems: 'center' },
  label: { flex: 1 },
  corner: {
    position: 'absolute',
    right: 15,
    width: '50%',
    maxHeight: '80%',
    paddingVertical: theme.space.card,
    paddingHorizontal: theme.space.page,
    borderRadius: theme.radiusSmall,
    backgroundColor: theme.white,
  },
  shrinking: { flexShrink: 1 },
  separated: { borderTopWidth: 1, borderColor: theme.colorNeutral10 },
});
