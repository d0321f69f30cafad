/*
 * Draws an icon for the kind of a file, with its extension in capitals beside it.
 */
import { StyleSheet, View } from 'react-native';
import { IconFileDoc, IconFileGeneric, IconFilePdf, IconFileXls } from '@/icons/files';
import { type Attachment, getExtension, getFileKind } from '@/services/files/attachment';
import { theme } from '@/theme';
import { Text } from '../Text';

/**
 * Every kind that `getFileKind` can return needs an entry, or there would be no component to
 * render. Kinds that share the generic icon are told apart by the extension.
 */
const drawings = {
  pdf: IconFilePdf,
  word: IconFileDoc,
  excel: IconFileXls,
  video: IconFileGeneric,
  picture: IconFileGeneric,
  other: IconFileGeneric,
} as const;

/** The kind of a file that can't be shown as a picture. */
export function FileMark({ file }: { readonly file: Attachment }) {
  const Drawing = drawings[getFileKind(file)];
  return (
    <View aria-hidden style={styles.mark}>
      <Drawing />
      <Text look="caption" weight="semiBold">
        {getExtension(file).toUpperCase()}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: theme.space.tight },
});
