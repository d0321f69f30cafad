import { useRef } from 'react';
import { StyleSheet, type ViewInstance } from 'react-native';
import { IconCamera } from '@/icons/photos';
import { CachedImage } from '@/platform/photos/CachedImage';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Field } from '@/ui/fields/Field';
import { useEdit } from '@/ui/form/useEdit';
import { Text } from '@/ui/Text';

interface Props {
  readonly label: string;
  readonly uri?: string;
  readonly error?: string;
  readonly onPress: () => void;
}

/** A photo that the form needs, or the place for it. */
export function PhotoBox({ label, uri, error, onPress }: Props) {
  const box = useRef<ViewInstance>(null);
  const edit = useEdit(uri);
  const take = () => {
    edit();
    onPress();
  };
  return (
    <Field error={error} input={box} style={styles.all}>
      <Pressable
        ref={box}
        aria-label={label}
        onPress={take}
        style={[styles.box, error ? styles.wrong : null]}
      >
        {uri ? <CachedImage uri={uri} radius={theme.radius} /> : <IconCamera color={theme.colorPrimary} />}
      </Pressable>
      <Text look="note">{label}</Text>
    </Field>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1, gap: theme.space.tight },
  box: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: theme.radius,
    borderColor: theme.colorSecondaryLight,
    backgroundColor: theme.background,
  },
  wrong: { borderColor: theme.colorError },
});
