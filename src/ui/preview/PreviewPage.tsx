import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/files';
import { Picture } from '@/platform/photos/Picture';
import { theme } from '@/theme';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { useZoom } from './useZoom';

interface Props extends Pick<Parameters<typeof useZoom>[0], 'onTap' | 'onHold'> {
  readonly uri: string;
  readonly label: string;
}

export function PreviewPage({ uri, label, ...handlers }: Props) {
  const { formatMessage } = useIntl();
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const { zoom, gestures } = useZoom(handlers);
  const { x, y, scale } = zoom;
  return (
    <View style={styles.page} {...gestures}>
      {state === 'failed' ? (
        <Text role="alert" color="white" align="center" style={styles.failed}>
          {formatMessage(Messages.image_cannot_displayed)}
        </Text>
      ) : (
        <View
          style={[StyleSheet.absoluteFill, { transform: [{ translateX: x }, { translateY: y }, { scale }] }]}
        >
          <Picture
            uri={uri}
            label={label}
            onLoad={() => setState('shown')}
            onError={() => setState('failed')}
          />
        </View>
      )}
      {state === 'loading' && <ActivityIndicator size="large" color={theme.white} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  failed: { padding: theme.space.section, fontStyle: 'italic' },
});
