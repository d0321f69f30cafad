import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/battery';
import { theme } from '@/theme';
import { TurnButton } from '@/ui/buttons/TurnButton';
import { useIntl } from '@/ui/intl';
import { Pager, usePager } from '@/ui/Pager';
import { StepPicture } from './StepPicture';
import type { Step } from './steps';

const PAGE_MS = 3000;

/** Moves on by itself, and starts again after the last step. */
export function StepCarousel({ steps }: { readonly steps: readonly Step[] }) {
  const { formatMessage } = useIntl();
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
        <TurnButton
          to="previous"
          label={formatMessage(Messages.battery_previous_step)}
          onPress={() => turn(-1)}
        />
        <View aria-hidden style={styles.dots}>
          {steps.map((_, index) => (
            <View key={index} style={[styles.dot, index === shown && styles.active]} />
          ))}
        </View>
        <TurnButton to="next" label={formatMessage(Messages.battery_next_step)} onPress={() => turn(1)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The height of the tallest step, so that nothing below moves.
  page: { height: 216 },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  dots: { flexDirection: 'row', gap: theme.space.label },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: theme.colorNeutral20 },
  active: { backgroundColor: theme.colorPrimary },
});
