/*
 * Holds the two bars below the camera's stage: one for the live picture, one for judging the photo
 * taken. Both fill the same three-part frame and keep no state; `Studio` swaps them and passes in
 * `busy` and the handlers.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconSwitchCamera } from '@/icons/camera';
import { Messages } from '@/messages/camera';
import { Messages as Common } from '@/messages/common';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { useIntl } from '../intl';
import { useScreenEnd } from '../states/screenEnd';
import { CameraButton } from './CameraButton';

/** Both sides are equally wide, which keeps the shutter in the middle. */
function Bar({ left, middle, right }: Readonly<Record<'left' | 'middle' | 'right', ReactNode>>) {
  const onLayout = useScreenEnd();
  return (
    <View onLayout={onLayout} style={styles.bar}>
      <View style={styles.side}>{left}</View>
      {middle}
      <View style={[styles.side, styles.right]}>{right}</View>
    </View>
  );
}

interface LiveProps {
  /** The camera isn't ready yet, or is already taking a picture. */
  readonly busy: boolean;
  readonly onTake: () => void;
  readonly onSwitch: () => void;
  readonly onCancel: () => void;
}

/**
 * While busy, the shutter and the switch are disabled, which prevents a second picture or a change
 * of camera halfway through. Cancel stays enabled, so the user can leave even if the camera never
 * gets ready.
 */
export function LiveBar({ busy, onTake, onSwitch, onCancel }: LiveProps) {
  const { formatMessage } = useIntl();
  return (
    <Bar
      left={<CameraButton label={formatMessage(Common.cancel)} onPress={onCancel} />}
      middle={
        <Pressable
          aria-label={formatMessage(Messages.take_a_photo)}
          disabled={busy}
          onPress={onTake}
          style={[styles.ring, busy && styles.faint]}
        >
          <View style={styles.disc} />
        </Pressable>
      }
      right={
        <CameraButton label={formatMessage(Messages.switch_camera)} disabled={busy} onPress={onSwitch}>
          <IconSwitchCamera width={28} height={28} />
        </CameraButton>
      }
    />
  );
}

interface ReviewProps {
  /**
   * Blocks both buttons, so a photo can be neither accepted nor discarded while work on it is
   * going on.
   */
  readonly busy: boolean;
  readonly onRetake: () => void;
  readonly onAccept: () => void;
}

/**
 * The middle is empty, yet the buttons stay at the edges because the sides share the whole width.
 */
export function ReviewBar({ busy, onRetake, onAccept }: ReviewProps) {
  const { formatMessage } = useIntl();
  return (
    <Bar
      left={<CameraButton label={formatMessage(Common.retry)} disabled={busy} onPress={onRetake} />}
      middle={null}
      right={<CameraButton label={formatMessage(Common.ok)} disabled={busy} onPress={onAccept} />}
    />
  );
}

/**
 * The fixed height gives both bars the same size, so the stage above doesn't change its own when
 * they are swapped. In the shutter, the ring of 60 has 52 left inside its borders of 4; the disc
 * of 48 leaves a gap of 2 all around.
 */
const styles = StyleSheet.create({
  bar: { height: 100, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8 },
  side: { flex: 1, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  ring: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderRadius: 30,
    borderColor: theme.white,
  },
  disc: { width: 48, height: 48, borderRadius: 24, backgroundColor: theme.white },
  faint: { opacity: 0.4 },
});
