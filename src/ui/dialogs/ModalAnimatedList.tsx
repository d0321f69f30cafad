/*
 * Lists people in a bottom sheet of a set height that can be dragged by its grip. `usePull` turns
 * the drag into an offset that moves the whole sheet, and calls `close` if it is let go far enough
 * down. The handlers are on the grip alone, so a drag over the list scrolls it.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Messages } from '@/messages/common';
import { back } from '@/services/navigation';
import type { CurrentUser } from '@/state';
import { theme } from '@/theme';
import { useScale } from '@/theme/useScale';
import { AppButton } from '../buttons/Button';
import { Avatar } from '../cards/Avatar';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { BottomSheet } from './BottomSheet';
import { Grip } from './Grip';
import { usePull } from './usePull';

interface Props {
  readonly data: readonly CurrentUser[];
  /** Opens the editor of the list, on top of the sheet. */
  readonly onAdd?: () => void;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    MODAL_ANIMATED_LIST: Props;
  }
}

/** A sheet of people that is pulled down to close. */
export default function ModalAnimatedList({
  data,
  onAdd,
  componentId,
}: Props & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const scale = useScale();
  const window = useWindowDimensions();
  // Lower windows give up less space above the sheet. If `scale` left its input as it is, a window
  // of 800 would give 800 - 350 = 450, and one of 900 would give 900 - 450 = 450.
  const height = window.height - scale(window.height < 812 ? 350 : 450);
  const close = () => back(componentId);
  // With a height of 450 the sheet closes when released more than 150 down; at exactly 150 it
  // moves back.
  const { pulled, panHandlers } = usePull(height / 3, close);
  return (
    <BottomSheet
      onPressOutside={close}
      style={[styles.sheet, { height, transform: [{ translateY: pulled }] }]}
    >
      <Grip {...panHandlers} />
      <ScrollView>
        {data.map((user, index) => (
          <View key={index} style={styles.row}>
            <Avatar user={user} size={scale(100)} />
            <Text style={styles.name}>{user.name}</Text>
          </View>
        ))}
        {onAdd && <AppButton transparent label={formatMessage(Messages.edit)} onPress={onAdd} />}
      </ScrollView>
    </BottomSheet>
  );
}

/**
 * The rows set their side margins themselves, which also insets the lines between them.
 */
const styles = StyleSheet.create({
  sheet: { paddingTop: 0, paddingHorizontal: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.card,
    marginHorizontal: theme.space.page,
    paddingVertical: theme.space.card,
    borderBottomWidth: 1,
    borderColor: theme.colorNeutral10,
  },
  name: { flex: 1 },
});
