import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconBack } from '@/icons/controls';
import { Messages } from '@/messages/battery';
import type { MessageEntry } from '@/messages/catalogue';
import { theme } from '@/theme';
import { IconButton } from '@/ui/buttons/IconButton';
import { useIntl } from '@/ui/intl';
import { Pager, usePager } from '@/ui/Pager';
import { StepPicture } from './StepPicture';
import type { Step } from './steps';

const PAGE_MS = 3000;

interface ArrowProps {
  readonly message: MessageEntry;
  readonly onPress: () => void;
  readonly turned?: boolean;
}

const Arrow = ({ message, onPress, turned }: ArrowProps) => (
  <IconButton label={useIntl().formatMessage(message)} onPress={onPress} style={turned && styles.turned}>
    <IconBack />
  </IconButton>
);

/** Moves on by itself, and starts again after the last step. */
export function StepCarousel({ steps }: { readonly steps: readonly Step[] }) {
  const pager = usePager();
  const { shown } = pager;
  const turn = (by: number) => pager.goTo((shown + by + steps.length) % steps.length);
  const turnByItself = useEffectEvent(() => turn(1));
  useEffect(() => {
    const timer = setTimeout(() => turnByItself(), PAGE_MS);
    return () => clearTimeout(timer);
  }, [shown]);
  return (
    <View>
      <View style={styles.page}>
        <Pager
          pager={pager}
          count={steps.length}
          ahead={steps.length}
          renderPage={index => {
            const step = steps[index];
            return step && <StepPicture {...step} />;
          }}
        />
      </View>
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
  turned: { transform: [{ rotate: '180deg' }] },
  dots: { flexDirection: 'row', gap: theme.space.label },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: theme.colorNeutral20 },
  active: { backgroundColor: theme.colorPrimary },
});
