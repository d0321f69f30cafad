import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from './commands';
import { Pane } from './Pane';
import { ScreenView } from './ScreenView';
import { useShown } from './shown';
import type { Frames, Layout } from './types';

/** Returns the list of before as long as its elements are the same. */
function createKeeper() {
  let held: readonly Layout[] = [];
  return (next: readonly Layout[]) => {
    if (next.length !== held.length || next.some((layout, at) => layout !== held[at])) held = next;
    return held;
  };
}

const noTabs: readonly string[] = [];

/** The home tabs, which are always the lowest entry. */
export function Tabs({ frames }: { readonly frames: Frames }) {
  const home = useShown(({ entries }) => entries[0]);
  const tabs = home?.kind === 'tabs' ? home.tabs : noTabs;
  const [keep] = useState(createKeeper);
  // The pages above the tabs change their layouts all the time.
  const layouts = useShown(shown => keep(tabs.flatMap(id => shown.layouts.get(id) ?? [])));
  if (home?.kind !== 'tabs') return null;
  const { selected } = home;
  return (
    <>
      <View style={styles.panes}>
        {tabs.map((id, index) => (
          <Pane key={id} isShown={index === selected}>
            <ScreenView id={id} frames={frames} />
          </Pane>
        ))}
      </View>
      <frames.TabBar tabs={layouts} selected={selected} onSelect={navigation.selectTab} />
    </>
  );
}

const styles = StyleSheet.create({ panes: { flex: 1 } });
