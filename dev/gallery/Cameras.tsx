import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/camera';
import { Messages as Common } from '@/messages/common';
import { theme } from '@/theme';
import { LiveBar, ReviewBar } from '@/ui/camera/CameraBar';
import { CameraNotice } from '@/ui/camera/CameraNotice';
import { Stamp } from '@/ui/camera/Stamp';
import { useIntl } from '@/ui/intl';
import { doNothing } from './handlers';
import { LiveCamera } from './LiveCamera';
import { LivePhotos } from './LivePhotos';
import { Section } from './Section';

export function Cameras() {
  const { formatMessage } = useIntl();
  return (
    <Section title="Camera">
      <LiveCamera />
      <LivePhotos />
      <View style={[styles.dark, styles.stage]}>
        <Stamp />
      </View>
      <View style={[styles.bright, styles.stage]}>
        <Stamp takenAt={new Date(2026, 10, 25, 8, 30)} isOffline />
      </View>
      <View style={styles.dark}>
        <LiveBar busy={false} onTake={doNothing} onSwitch={doNothing} onCancel={doNothing} />
        <LiveBar busy onTake={doNothing} onSwitch={doNothing} onCancel={doNothing} />
        <ReviewBar busy={false} onRetake={doNothing} onAccept={doNothing} />
      </View>
      <View style={styles.dark}>
        <CameraNotice
          title={formatMessage(Messages.un_access_camera_title)}
          content={formatMessage(Messages.un_access_camera_description)}
          label={formatMessage(Common.continue)}
          onPress={doNothing}
          onCancel={doNothing}
        />
        <CameraNotice
          title={formatMessage(Messages.camera_failed)}
          content={formatMessage(Messages.camera_failed_description)}
          label={formatMessage(Common.retry)}
          onPress={doNothing}
          onCancel={doNothing}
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
