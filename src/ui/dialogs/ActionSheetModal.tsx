/*
 * Draws a list of choices in a card at the bottom of the screen, with a cancel button below them.
 * Presses end in `onAnswer`: an option passes its index, while the cancel button and the area
 * above the card pass nothing. The sheet doesn't close itself, which is left to whoever supplies
 * `onAnswer`.
 */
import { StyleSheet, View } from 'react-native';
import type { ActionSheet } from '@/platform/dialogs/actionSheet.types';
import { FadeIn } from '@/platform/motion/FadeIn';
import { theme } from '@/theme';
import { AppButton } from '../buttons/Button';
import { Pressable } from '../buttons/Pressable';
import { useSafeArea } from '../safeArea';
import { useScreenEnd, WHOLE } from '../states/screenEnd';
import { Text } from '../Text';
import { DialogView } from './DialogView';
import { ScrollPart } from './ScrollPart';

interface Props extends ActionSheet {
  readonly cancelLabel: string;
  /**
   * Gets the place of the pressed option in `options`, or nothing on cancelling. The first option
   * gives 0, so compare with `undefined` instead of testing for truth.
   */
  readonly onAnswer: (index?: number) => void;
}

/**
 * The text of an option is also its React key, so the options of one sheet have to differ. Without
 * a `destructiveIndex`, none gets the error colour.
 */
export default function ActionSheetModal({ title, options, destructiveIndex, cancelLabel, onAnswer }: Props) {
  const { bottom } = useSafeArea();
  useScreenEnd(WHOLE);
  return (
    <View style={styles.holder}>
      <Pressable aria-hidden tabIndex={-1} onPress={() => onAnswer()} style={styles.outside} />
      <FadeIn style={[styles.place, { paddingBottom: bottom + 16 }]}>
        <DialogView label={title} style={styles.card}>
          {title ? (
            <Text role="heading" look="note" align="center" style={styles.title}>
              {title}
            </Text>
          ) : null}
          <ScrollPart>
            {options.map((option, index) => (
              <Pressable key={option} onPress={() => onAnswer(index)} style={styles.option}>
                <Text
                  weight="semiBold"
                  color={index === destructiveIndex ? 'error' : 'secondary'}
                  align="center"
                >
                  {option}
                </Text>
              </Pressable>
            ))}
          </ScrollPart>
          <AppButton label={cancelLabel} transparent onPress={() => onAnswer()} />
        </DialogView>
      </FadeIn>
    </View>
  );
}

/**
 * `outside` takes the height that the card leaves and keeps at least 48 to press on. `place` and
 * `card` may shrink, so a long list gives way to that strip.
 */
const styles = StyleSheet.create({
  holder: { flex: 1 },
  outside: { flex: 1, minHeight: 48 },
  place: { flexShrink: 1, padding: theme.space.page },
  card: {
    flexShrink: 1,
    padding: theme.space.label,
    borderRadius: theme.radiusLarge,
    backgroundColor: theme.white,
  },
  title: { padding: theme.space.card },
  option: {
    minHeight: 56,
    justifyContent: 'center',
    paddingHorizontal: theme.space.page,
    borderBottomWidth: 1,
    borderColor: theme.colorNeutral10,
  },
});
