import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconBack } from '@/icons/controls';
import { Messages } from '@/messages/battery';
import type { MessageEntry } from '@/messages/catalogue';
import { FadeIn } from '@/platform/motion/FadeIn';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { StepPicture } from './StepPicture';
import type { Step } from './steps';

const PAGE_MS = 3000;

interface ArrowProps {
  readonly message: MessageEntry;
  readonly onPress: () => void;
  readonly turned?: boolean;
}

const Arrow = ({ message, onPress, turned }: ArrowProps) => (
  <Pressable
    aria-label={useIntl().formatMessage(message)}
    onPress={onPress}
    style={[styles.arrow, turned && styles.turned]}
  >
    <IconBack />
  </Pressable>
);

/** Moves on by itself, and starts again after the last step. */
export function StepCarousel({ steps }: { readonly steps: readonly Step[] }) {
  const [shown, setShown] = useState(0);
  const turn = (by: number) => setShown((shown + by + steps.length) % steps.length);
  useEffect(() => {
    const timer = setTimeout(() => setShown((shown + 1) % steps.length), PAGE_MS);
    return () => clearTimeout(timer);
  }, [shown, steps.length]);
  const step = steps[shown];
  if (!step) return null;
  return (
    <View>
      <FadeIn key={shown} style={styles.page}>
        <StepPicture {...step} />
      </FadeIn>
      <View style={styles.controls}>
        <Arrow message={Messages.battery_previous_step} onPress={() => turn(-1)} />
        <View aria-hidden style={styles.dots}>
          {steps.map((_, index) => (
            <View key={index} style={[styles.dot, index === shown && styles.active]} />
          ))}
        </View>
        <Arrow message={Messages.battery_next_step} onPress={() => turn(1)} turned />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The height of the tallest step, so that nothing below moves.
  page: { height: 216 },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  arrow: { width: theme.touch, height: theme.touch, alignItems: 'center', justifyContent: 'center' },
  turned: { transform: [{ rotate: '180deg' }] },
  dots: { flexDirection: 'row', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: theme.colorNeutral20 },
  active: { backgroundColor: theme.colorPrimary },
});
