import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DrawingProps } from '@/icons/drawing';
import { Hill } from '@/icons/introScenes';
import type { MessageEntry } from '@/messages/catalogue';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly Scene: ComponentType<DrawingProps>;
  readonly text: MessageEntry;
  readonly width: number;
  readonly height: number;
}

/** The share of the slide's height that the text area takes. */
const GROUND = 0.38;
const SCENE_RATIO = 300 / 360;
/** The part of the sky that stays free for the language switch. */
const HEADROOM = 28;

export function Slide({ Scene, text, width, height }: Props) {
  const { formatMessage } = useIntl();
  const ground = height * GROUND;
  const sceneWidth = Math.min(width, (height - ground - HEADROOM) / SCENE_RATIO);
  return (
    <View style={[styles.slide, { width, height }]}>
      <View style={styles.sky}>
        <Scene width={sceneWidth} height={sceneWidth * SCENE_RATIO} />
        <View style={styles.hill}>
          <Hill width={width} height={(width * 32) / 360} />
        </View>
      </View>
      <View style={[styles.ground, { height: ground }]}>
        <Text look={ground > 200 ? 'large' : 'title'} color="white" align="center">
          {formatMessage(text)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { backgroundColor: theme.colorPrimary20 },
  sky: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  hill: { position: 'absolute', bottom: -1 },
  ground: {
    justifyContent: 'center',
    paddingHorizontal: theme.space.section,
    paddingBottom: theme.space.end,
    backgroundColor: theme.colorPrimary,
  },
});
