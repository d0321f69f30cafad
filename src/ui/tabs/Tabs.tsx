import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pane } from '@/platform/navigation/Pane';
import { type TabLabel, TabStrip } from './TabStrip';

interface Tab<K extends string> extends TabLabel<K> {
  readonly content: ReactNode;
}

interface Props<K extends string> {
  readonly tabs: readonly Tab<K>[];
  readonly current: K;
  readonly onChoose: (id: K) => void;
}

/** What a tab holds is created when it is first shown. Then it stays, with its place and what was typed. */
export const Tabs = <K extends string>({ tabs, current, onChoose }: Props<K>) => (
  <View style={styles.all}>
    <TabStrip tabs={tabs} current={current} onChoose={onChoose} />
    <View style={[styles.all, styles.panes]}>
      {tabs.map(({ id, content }) => (
        <Pane key={id} isShown={id === current}>
          {content}
        </Pane>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({ all: { flex: 1 }, panes: { overflow: 'hidden' } });
