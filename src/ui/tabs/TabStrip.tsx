import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import type { Tone } from '@/theme/tones';
import { Pressable, ringInside } from '../buttons/Pressable';
import { Text } from '../Text';

export interface TabLabel<K extends string> {
  readonly id: K;
  readonly label: string;
  readonly count?: number;
  /** The colours of the count, if the service has sent some. */
  readonly tone?: Pick<Tone, 'text' | 'ground'>;
}

interface Props<K extends string> {
  readonly tabs: readonly TabLabel<K>[];
  readonly current: K;
  readonly onChoose: (id: K) => void;
}

interface CountProps extends Pick<TabLabel<string>, 'count' | 'tone'> {
  readonly isCurrent: boolean;
}

const Count = ({ count, tone, isCurrent }: CountProps) => (
  <View style={[styles.count, isCurrent && styles.currentCount, tone && { backgroundColor: tone.ground }]}>
    <Text
      look="caption"
      bold
      color={isCurrent ? 'primary' : 'neutral60'}
      style={tone && { color: tone.text }}
    >
      {count}
    </Text>
  </View>
);

/** So much of the tab before the current one stays in sight. */
const BEFORE = 48;

/** As many tabs as there are: what doesn't fit is reached by scrolling. */
export function TabStrip<K extends string>({ tabs, current, onChoose }: Props<K>) {
  const strip = useRef<ScrollViewInstance>(null);
  const starts = useRef(new Map<K, number>());
  const reveal = useEffectEvent(() => {
    const start = starts.current.get(current);
    if (start !== undefined) strip.current?.scrollTo({ x: start - BEFORE });
  });
  useEffect(() => reveal(), [current]);
  function onLayout(id: K, start: number) {
    starts.current.set(id, start);
    if (id === current) strip.current?.scrollTo({ x: start - BEFORE, animated: false });
  }
  return (
    <View style={styles.strip}>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        <View role="tablist" style={styles.tabs}>
          {tabs.map(({ id, label, count, tone }) => (
            <Pressable
              key={id}
              role="tab"
              aria-selected={id === current}
              aria-label={count === undefined ? label : `${label}, ${count}`}
              onPress={() => onChoose(id)}
              onLayout={({ nativeEvent }) => onLayout(id, nativeEvent.layout.x)}
              style={[styles.tab, id === current && styles.current]}
            >
              <Text bold={id === current} color={id === current ? 'primary' : 'neutral60'}>
                {label}
              </Text>
              {count === undefined ? null : <Count count={count} tone={tone} isCurrent={id === current} />}
            </Pressable>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { borderBottomWidth: 1, borderColor: theme.colorNeutral10 },
  tabs: { flexGrow: 1, flexDirection: 'row' },
  tab: {
    ...ringInside,
    flexGrow: 1,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.label,
    paddingHorizontal: theme.space.page,
    borderBottomWidth: 3,
    borderColor: 'transparent',
  },
  current: { borderColor: theme.colorPrimary },
  count: {
    minWidth: 24,
    alignItems: 'center',
    paddingHorizontal: theme.space.label,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: theme.colorNeutral10,
  },
  currentCount: { backgroundColor: theme.colorPrimary20 },
});
