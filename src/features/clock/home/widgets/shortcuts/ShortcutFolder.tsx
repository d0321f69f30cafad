import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/homeWidgets';
import type { Load } from '@/records/useLoad';
import type { RequestTab } from '@/state';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { WidgetHeader } from '../WidgetHeader';
import { RequestCounts } from './RequestCounts';
import { ShortcutTile } from './ShortcutTile';
import { type Shortcut, toRequests } from './shortcuts';

interface Props {
  readonly shortcuts: readonly Shortcut[];
  readonly requestTabs: Load<readonly RequestTab[]>;
}

/** Shortcuts to other areas. The one to the requests also counts them. */
export function ShortcutFolder({ shortcuts, requestTabs }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View>
      <WidgetHeader title={formatMessage(Messages.folder)} load={requestTabs} />
      <View style={styles.tiles}>
        {shortcuts.map(shortcut => (
          <ShortcutTile key={shortcut.message.id} shortcut={shortcut}>
            {shortcut === toRequests ? <RequestCounts tabs={requestTabs.data} /> : undefined}
          </ShortcutTile>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.label },
});
