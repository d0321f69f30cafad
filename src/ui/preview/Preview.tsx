import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/files';
import { savePicture } from '@/services/files/savePicture';
import { back, type ScreenProps } from '@/services/navigation';
import { share } from '@/services/navigation/share';
import { theme } from '@/theme';
import { useTopBar } from '../bars/useTopBar';
import { useIntl } from '../intl';
import { Pager, usePager } from '../Pager';
import { useSafeArea } from '../safeArea';
import { showActionSheet } from '../showActionSheet';
import { Text } from '../Text';
import { PreviewBar } from './PreviewBar';
import { PreviewPage } from './PreviewPage';

interface PreviewItem {
  readonly source: { readonly uri: string };
  /** The address to share and save, if it isn't the one shown. */
  readonly url?: string;
  readonly caption?: string;
}

interface PreviewProps {
  readonly items: readonly PreviewItem[];
  readonly initialIndex?: number;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    PREVIEW: PreviewProps;
  }
}

const hidden = { visible: false };

/** Pictures over the whole screen, one at a time. */
export default function Preview({
  componentId,
  items,
  initialIndex,
}: ScreenProps['PREVIEW'] & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const { top, bottom } = useSafeArea();
  const pager = usePager(initialIndex);
  const [showBar, setShowBar] = useState(true);
  const [isHeld, setHeld] = useState(false);
  useTopBar(componentId, hidden);

  const item = items[pager.shown];
  const position = `${pager.shown + 1} / ${items.length}`;

  async function act() {
    if (!item) return;
    const address = item.url ?? item.source.uri;
    const options = [formatMessage(Messages.share), formatMessage(Common.save)];
    const action = [share, savePicture][(await showActionSheet({ options })) ?? -1];
    await action?.(address);
  }

  return (
    // Also behind the system's bars.
    <View style={[styles.screen, { marginTop: -top, marginBottom: -bottom }]}>
      <Pager
        hasKeys
        pager={pager}
        count={items.length}
        isLocked={isHeld}
        renderPage={index => (
          <PreviewPage
            uri={items[index]?.source.uri ?? ''}
            label={items[index]?.caption ?? `${index + 1} / ${items.length}`}
            onTap={() => setShowBar(!showBar)}
            onHold={setHeld}
          />
        )}
      />
      {showBar && <PreviewBar title={position} onBack={() => back(componentId)} onAct={() => void act()} />}
      {showBar && (
        <View style={[styles.caption, { paddingBottom: bottom + theme.space.page }]}>
          <Text look="note" color="white" align="center" style={styles.words}>
            {item?.caption}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  /** Signatures have no ground of their own, and are drawn in black. */
  screen: { flex: 1, backgroundColor: '#696969' },
  caption: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: theme.space.page,
    backgroundColor: theme.shade,
  },
  words: { fontStyle: 'italic' },
});
