import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconArrowDown } from '@/icons/signs';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/Text';

interface Props {
  readonly label: string;
  readonly isOpenAtFirst: boolean;
  /** Something in it has to be filled in. */
  readonly isAlwaysOpen: boolean;
  readonly children: ReactNode;
}

/** Rows of a form that few people need. */
export function Disclosure({ label, isOpenAtFirst, isAlwaysOpen, children }: Props) {
  const [isOpened, setOpened] = useState(isOpenAtFirst);
  if (isAlwaysOpen) return children;
  return (
    <>
      <Pressable aria-expanded={isOpened} onPress={() => setOpened(!isOpened)} style={styles.link}>
        <Text bold color="primary">
          {label}
        </Text>
        <View style={isOpened && styles.open}>
          <IconArrowDown color={theme.colorPrimary} />
        </View>
      </Pressable>
      {isOpened && children}
    </>
  );
}

const styles = StyleSheet.create({
  link: {
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: theme.space.label,
  },
  open: { transform: [{ rotate: '180deg' }] },
});
