import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/camera';
import { Messages as Common } from '@/messages/common';
import { LiveBar, ReviewBar } from '@/ui/camera/CameraBar';
import { CameraNotice } from '@/ui/camera/CameraNotice';
import { Stamp } from '@/ui/camera/Stamp';
import { useIntl } from '@/ui/intl';
import { theme } from '@/ui/theme';
import { LiveCamera } from './LiveCamera';
import { Section } from './Section';

const nothing = () => {};

export function Cameras() {
  const { formatMessage } = useIntl();
  return (
    <Section title="Camera">
      <LiveCamera />
      <View style={[styles.dark, styles.stage]}>
        <Stamp />
      </View>
      <View style={[styles.bright, styles.stage]}>
        <Stamp takenAt={new Date(2026, 10, 25, 8, 30)} isOffline />
      </View>
      <View style={styles.dark}>
        <LiveBar busy={false} onTake={nothing} onSwitch={nothing} onCancel={nothing} />
        <LiveBar busy onTake={nothing} onSwitch={nothing} onCancel={nothing} />
        <ReviewBar busy={false} onRetake={nothing} onAccept={nothing} />
      </View>
      <View style={styles.dark}>
        <CameraNotice
          title={formatMessage(Messages.un_access_camera_title)}
          content={formatMessage(Messages.un_access_camera_description)}
          label={formatMessage(Messages.continue)}
          onPress={nothing}
          onCancel={nothing}
        />
        <CameraNotice
          title={formatMessage(Messages.camera_failed)}
          content={formatMessage(Messages.camera_failed_description)}
          label={formatMessage(Common.retry)}
          onPress={nothing}
          onCancel={nothing}
        />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  stage: { height: 240 },
  dark: { backgroundColor: theme.black },
  bright: { backgroundColor: theme.colorPrimary20 },
});
