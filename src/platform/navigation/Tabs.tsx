import { StyleSheet, View } from 'react-native';
import { navigation } from './commands';
import { Pane } from './Pane';
import { ScreenView } from './ScreenView';
import { useShown } from './shown';
import type { Frames } from './types';

/** The home tabs, which are always the lowest entry. */
export function Tabs({ frames }: { readonly frames: Frames }) {
  const home = useShown(({ entries }) => entries[0]);
  const layouts = useShown(shown => shown.layouts);
  if (home?.kind !== 'tabs') return null;
  const { tabs, selected } = home;
  return (
    <>
      <View style={styles.panes}>
        {tabs.map((id, index) => (
          <Pane key={id} isShown={index === selected}>
            <ScreenView id={id} frames={frames} />
          </Pane>
        ))}
      </View>
      <frames.TabBar
        tabs={tabs.flatMap(id => layouts.get(id) ?? [])}
        selected={selected}
        onSelect={navigation.selectTab}
      />
    </>
  );
}

const styles = StyleSheet.create({ panes: { flex: 1 } });
