import { StyleSheet, View } from 'react-native';
import { IconAttach } from '@/icons/comments';
import { IconCamera, IconPicture } from '@/icons/photos';
import { Messages as Camera } from '@/messages/camera';
import { Messages } from '@/messages/comments';
import { Messages as Common } from '@/messages/common';
import type { FileStore } from '@/services/files/fileStore';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';

const buttons = [
  { source: 'gallery', label: Common.media, Icon: IconPicture },
  { source: 'camera', label: Camera.take_a_photo, Icon: IconCamera },
  { source: 'document', label: Messages.attach_file, Icon: IconAttach },
] as const;

export function AttachButtons({
  files,
  disabled,
}: {
  readonly files: FileStore;
  readonly disabled: boolean;
}) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.row}>
      {buttons.map(({ source, label, Icon }) => (
        <Pressable
          key={source}
          aria-label={formatMessage(label)}
          disabled={disabled}
          onPress={() => void files.pick(source)}
          style={styles.button}
        >
          <Icon width={20} height={20} color={theme.colorNeutral60} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { width: 36, height: theme.touch, alignItems: 'center', justifyContent: 'center' },
});
