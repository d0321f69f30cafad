import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/common';
import type { Attachment } from '@/services/files/attachment';
import type { FileStore } from '@/services/files/fileStore';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { Field } from '../fields/Field';
import { useEdit } from '../form/useEdit';
import { useIntl } from '../intl';
import { showActionSheet } from '../showActionSheet';
import { Text } from '../Text';
import { FileTiles } from './FileTiles';

interface Props {
  readonly label: string;
  readonly required?: boolean;
  readonly files: FileStore;
  /** "media" takes photos only. */
  readonly fileType?: 'media';
  /** What is wrong with the files. */
  readonly error?: string;
}

/** The attachments of a form. */
export function DocumentPicker({ label, required, files, fileType, error }: Props) {
  const { formatMessage } = useIntl();
  const { files: chosen, waiting } = files.useValue(now => now);

  const edit = useEdit(chosen.map(({ path }) => path).join('\n'));

  async function add() {
    edit();
    if (fileType === 'media') return files.pick('gallery');
    const options = [formatMessage(Messages.documents), formatMessage(Messages.media)];
    const source = (['document', 'gallery'] as const)[(await showActionSheet({ options })) ?? -1];
    if (source) await files.pick(source);
  }

  function remove(file: Attachment) {
    edit();
    files.remove(file);
  }

  return (
    <Field error={error} style={styles.block}>
      <View style={styles.head}>
        <Text role="heading" look="section" style={styles.label}>
          {label}
          {required && <Text color="error"> *</Text>}
        </Text>
        {waiting > 0 && <ActivityIndicator color={theme.colorPrimary} />}
        <Pressable
          aria-label={`${formatMessage(Messages.add)}: ${label}`}
          onPress={() => void add()}
          style={styles.add}
        >
          <Text weight="semiBold" color="primary">
            {formatMessage(Messages.add)}
          </Text>
        </Pressable>
      </View>
      {chosen.length > 0 && <FileTiles files={chosen} onRemove={remove} />}
    </Field>
  );
}

const styles = StyleSheet.create({
  block: { gap: theme.space.card },
  head: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  label: { flex: 1 },
  add: {
    minHeight: theme.touch,
    justifyContent: 'center',
    paddingHorizontal: theme.space.page,
    borderRadius: theme.radius,
    backgroundColor: theme.colorPrimary20,
  },
});
