/*
 * Shows shifts as a scrolling row of tabs and slides the current one to the middle, beside an edit
 * button that doesn't scroll along. Each tab notes its middle when it is laid out and the scroller
 * its width; when the current code changes, the position is worked out from these. The choice
 * itself belongs to the parent: a press just reports the code.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { IconPencilGreen } from '@/icons/schedule';
import { Messages } from '@/messages/schedule';
import { allowsMotion } from '@/platform/motion/allowsMotion';
import { formatShiftHours } from '@/services/dates/shiftTimes';
import { ZoneNote } from '@/subjects/shifts/ZoneNote';
import { theme } from '@/theme';
import { IconButton } from '@/ui/buttons/IconButton';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { ShiftWeekSlot } from '../records';

interface Props {
  readonly shifts: readonly { readonly code: string; readonly slot: ShiftWeekSlot }[];
  /** The code of the shift whose staff shows below. */
  readonly current: string;
  readonly onChoose: (code: string) => void;
  /** Chooses which shifts the strip shows. */
  readonly onEdit: () => void;
}

/** Keeps the current shift in the middle, as far as the strip reaches. */
function useCentred(current: string) {
  const view = useRef<ScrollViewInstance>(null);
  // The middle of each tab by its code, measured from the left edge of the scrolled content. Kept
  // in a ref because nothing drawn depends on it. A shift that leaves the strip keeps its entry,
  // but only the current code is looked up.
  const middles = useRef(new Map<string, number>());
  const width = useRef(0);
  const centre = useEffectEvent((animated: boolean) => {
    const middle = middles.current.get(current);
    // In a strip 360 wide, a middle at 500 scrolls to 320. One at 100 would give -80 and is held
    // at 0, the left end. A tab that hasn't been measured yet doesn't move the strip.
    if (middle !== undefined)
      view.current?.scrollTo({ x: Math.max(0, middle - width.current / 2), animated });
  });
  // Runs for a new code only. Layout events just store numbers, so a strip that the user has
  // scrolled by hand stays put when its tabs are measured again.
  useEffect(() => centre(allowsMotion()), [current]);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    // The width of the visible part, not of all the tabs: half of it is the distance from the left
    // edge to the middle.
    width.current = nativeEvent.layout.width;
  };
  return { view, middles, onLayout };
}

export function ShiftStrip({ shifts, current, onChoose, onEdit }: Props) {
  const { formatMessage } = useIntl();
  const { view, middles, onLayout } = useCentred(current);
  return (
    <View style={styles.strip}>
      <ScrollView ref={view} horizontal showsHorizontalScrollIndicator={false} onLayout={onLayout}>
        <View role="tablist" style={styles.tabs}>
          {shifts.map(({ code, slot }) => (
            <Pressable
              key={code}
              role="tab"
              aria-selected={code === current}
              onPress={() => onChoose(code)}
              onLayout={({ nativeEvent: { layout } }) =>
                middles.current.set(code, layout.x + layout.width / 2)
              }
              style={[styles.tab, code === current && styles.current]}
            >
              <Text bold={code === current} color={code === current ? 'primary' : 'secondary'}>
                {slot.name}
              </Text>
              <Text look="note">{formatShiftHours(slot)}</Text>
              <ZoneNote timezone={slot.timezone} time={slot.start_time} />
            </Pressable>
          ))}
        </View>
      </ScrollView>
      <IconButton label={formatMessage(Messages.choose_shifts)} onPress={onEdit}>
        <IconPencilGreen color={theme.colorPrimary} />
      </IconButton>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', paddingVertical: theme.space.label },
  tabs: { flexDirection: 'row', gap: theme.space.label, paddingHorizontal: theme.space.page },
  tab: {
    minHeight: theme.touch,
    justifyContent: 'center',
    paddingHorizontal: theme.space.card,
    paddingVertical: theme.space.label,
    borderWidth: 1,
    borderRadius: theme.radius,
    borderColor: theme.background,
    backgroundColor: theme.background,
  },
  current: { borderColor: theme.colorPrimary, backgroundColor: theme.colorPrimary20 },
});
