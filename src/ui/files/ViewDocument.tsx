/*
 * Shows the files of a record for reading: without `onRemove`, the tiles have no cross.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Attachment, StoredFile } from '@/services/files/attachment';
import { theme } from '@/theme';
import { FileTiles } from './FileTiles';

interface Props {
  /**
   * An entry without a path gets its `url` as path, or else an empty text; the entries themselves
   * stay unchanged.
   */
  readonly data: readonly (Attachment | StoredFile)[];
  /** Above the files. */
  readonly label?: ReactNode;
}

/** The stored files of a record. */
export const ViewDocument = ({ data, label }: Props) => (
  <View style={styles.all}>
    {label}
    <FileTiles files={data.map(file => ({ ...file, path: file.path ?? file.url ?? '' }))} />
  </View>
);

const styles = StyleSheet.create({ all: { gap: theme.space.card } });
