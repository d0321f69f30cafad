/*
 * Draws one file as a bordered tile: a preview or a mark in the upper part, the name below. The
 * tile holds no state of its own, so what a press or the cross does, and how far a fetch has come,
 * is decided by the caller through props. The cross lies beside the pressable tile rather than
 * within it, so pressing it doesn't also run the tile's own press.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconClose } from '@/icons/signs';
import { Messages } from '@/messages/files';
import { CachedImage } from '@/platform/photos/CachedImage';
import { type Attachment, getFileName, getFileUri, isPicture } from '@/services/files/attachment';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { FileMark } from './FileMark';

interface Props {
  readonly file: Attachment;
  /**
   * Without it the tile is disabled, but still shown.
   */
  readonly onPress?: () => void;
  /**
   * Without it there is no cross.
   */
  readonly onRemove?: () => void;
  /** How far a stored document has been fetched. */
  readonly state?: ReactNode;
}

/** A picture shows itself, any other file its kind and more of its name. */
export function FileTile({ file, onPress, onRemove, state }: Props) {
  const { formatMessage } = useIntl();
  const name = getFileName(file);
  // Decides the upper part, its style and the room for the name: one line under a picture, two
  // under another file.
  const isShown = isPicture(file);
  return (
    <View style={styles.cell}>
      <Pressable aria-label={name} disabled={!onPress} onPress={onPress} style={styles.tile}>
        <View style={isShown ? styles.picture : styles.head}>
          {isShown ? <CachedImage uri={getFileUri(file)} radius={0} /> : <FileMark file={file} />}
          {state}
        </View>
        <View style={styles.name}>
          <Text look="caption" color="secondary" numberOfLines={isShown ? 1 : 2}>
            {name}
          </Text>
        </View>
      </Pressable>
      {onRemove && (
        <Pressable
          aria-label={formatMessage(Messages.remove_file, { name })}
          onPress={onRemove}
          style={styles.remove}
        >
          <View style={styles.cross}>
            <IconClose width={10} height={10} color={theme.white} />
          </View>
        </Pressable>
      )}
    </View>
  );
}

/**
 * The touch area of `remove` measures `theme.touch` on both sides, while the cross in it is 24
 * wide and sits in its upper right corner. `head` pushes the mark to the left and `state` to the
 * right.
 */
const styles = StyleSheet.create({
  cell: { width: '31%', minWidth: 96, maxWidth: 140 },
  tile: {
    height: 104,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: theme.colorNeutral20,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  picture: { flex: 1, backgroundColor: theme.background },
  head: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    padding: theme.space.label,
  },
  name: { padding: theme.space.label, paddingTop: theme.space.tight },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: theme.touch,
    height: theme.touch,
    alignItems: 'flex-end',
    padding: theme.space.tight,
  },
  cross: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: theme.colorSecondary,
  },
});
