/*
 * Lays files out in wrapping rows and picks the tile for each.
 */
import { StyleSheet, View } from 'react-native';
import { type Attachment, getFileUri, isPicture } from '@/services/files/attachment';
import { gotoPreview } from '@/services/files/gotoPreview';
import { theme } from '@/theme';
import { FileTile } from './FileTile';
import { StoredFileTile } from './StoredFileTile';

interface Props {
  readonly files: readonly Attachment[];
  readonly onRemove?: (file: Attachment) => void;
}

/** Three in a row on a phone. A tap opens a picture or a document of the service. */
export function FileTiles({ files, onRemove }: Props) {
  return (
    <View style={styles.tiles}>
      {files.map(file => {
        // A file without an id is told apart by its path.
        const key = file.id ?? file.path;
        // A stored tile has no cross, so a list with `onRemove` gets plain tiles even for
        // documents on the web.
        if (!onRemove && !isPicture(file) && getFileUri(file).startsWith('http'))
          return <StoredFileTile key={key} file={file} />;
        return (
          <FileTile
            key={key}
            file={file}
            onPress={isPicture(file) ? () => gotoPreview(files, file) : undefined}
            onRemove={onRemove && (() => onRemove(file))}
          />
        );
      })}
    </View>
  );
}

/**
 * Three cells of 31% and two gaps of 3% make 99% of the row.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '3%', rowGap: theme.space.card },
});
