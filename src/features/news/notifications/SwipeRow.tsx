import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { DrawingProps } from '@/icons/drawing';
import { theme } from '@/theme';
import { Pressable, ringInside } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/Text';
import { useSwipeOpen } from './useSwipeOpen';

interface Action {
  readonly label: string;
  readonly Icon: ComponentType<DrawingProps>;
  readonly color: string;
  readonly onPress: () => void;
}

interface Props {
  readonly id: string;
  /** Tells the buttons of different rows apart for screen readers. */
  readonly name: string;
  readonly actions: readonly Action[];
  readonly onPress: () => void;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

const WIDTH = 76;

/** A row that is swiped to the left for what one can do with it. Keyboards and screen readers simply go there. */
export function SwipeRow({ id, name, actions, onPress, style, children }: Props) {
  const { shift, setOpen, panHandlers, unlessSwiped } = useSwipeOpen(id, actions.length * WIDTH);
  const finish = (act: () => void) => () => {
    setOpen(false);
    act();
  };
  return (
    <View style={styles.row}>
      <View {...panHandlers} style={[styles.front, { transform: [{ translateX: -shift }] }]}>
        <Pressable onPress={unlessSwiped(onPress)} style={[ringInside, style]}>
          {children}
        </Pressable>
      </View>
      <View style={styles.actions}>
        {actions.map(({ label, Icon, color, ...action }) => (
          <Pressable
            key={label}
            aria-label={`${label}: ${name}`}
            onFocus={() => setOpen(true)}
            onBlur={() => setOpen(false)}
            onPress={finish(action.onPress)}
            style={[styles.action, { backgroundColor: color }]}
          >
            <Icon color={theme.white} />
            <Text look="caption" color="white" align="center">
              {label}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  // The buttons follow it in reading order, and lie below it. At its edges they would shine through.
  front: { zIndex: 1 },
  actions: { position: 'absolute', top: 1, right: 0, bottom: 1, flexDirection: 'row' },
  action: {
    ...ringInside,
    width: WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.tight,
  },
});
