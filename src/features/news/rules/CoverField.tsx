import { StyleSheet } from 'react-native';
import { IconUpload } from '@/icons/news';
import { Messages } from '@/messages/news';
import type { Attachment } from '@/services/files/attachment';
import { getPhotos, type PickedPhoto } from '@/services/files/photos';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Field } from '@/ui/fields/Field';
import { FileTiles } from '@/ui/files/FileTiles';
import { useEdit } from '@/ui/form/useEdit';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly cover?: Attachment;
  readonly onPick: (photo: PickedPhoto) => void;
  readonly onRemove: () => void;
}

/** One picture, which readers see above the text. */
export function CoverField({ cover, onPick, onRemove }: Props) {
  const { formatMessage } = useIntl();
  const edit = useEdit(cover?.path);
  const pick = () => {
    edit();
    void getPhotos('gallery', onPick, { maxFiles: 1 });
  };
  const remove = () => {
    edit();
    onRemove();
  };
  return (
    <Field label={formatMessage(Messages.image)}>
      {cover ? (
        <FileTiles files={[cover]} onRemove={remove} />
      ) : (
        <Pressable onPress={pick} style={styles.box}>
          <IconUpload color={theme.colorSecondaryLight} />
          <Text look="note">{formatMessage(Messages.post_image)}</Text>
        </Pressable>
      )}
    </Field>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 104,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.label,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.colorSecondaryLight,
    borderRadius: theme.radius,
  },
});
