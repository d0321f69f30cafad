import { StyleSheet, View } from 'react-native';
import { type Attachment, isPicture } from '@/services/files/attachment';
import { gotoPreview } from '@/services/files/gotoPreview';
import { theme } from '@/theme';
import { FileTile } from './FileTile';

interface Props {
  readonly files: readonly Attachment[];
  readonly onRemove?: (file: Attachment) => void;
}

/** Three in a row on a phone. A tap opens the pictures. */
export const FileTiles = ({ files, onRemove }: Props) => (
  <View style={styles.tiles}>
    {files.map(file => (
      <FileTile
        key={file.id ?? file.path}
        file={file}
        onPress={isPicture(file) ? () => gotoPreview(files, file) : undefined}
        onRemove={onRemove && (() => onRemove(file))}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '3%', rowGap: theme.space.card },
});
