import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IconClose } from '@/icons/signs';
import { Messages } from '@/messages/common';
import { theme } from '@/theme';
import { useIntl } from '../intl';
import { Pressable } from './Pressable';

interface Props {
  readonly disabled?: boolean;
  readonly onPress: () => void;
  readonly style?: StyleProp<ViewStyle>;
}

/** Closes a sheet from its upper right corner. */
export const CloseMark = ({ style, ...press }: Props) => (
  <Pressable {...press} aria-label={useIntl().formatMessage(Messages.close)} style={[styles.mark, style]}>
    <IconClose />
  </Pressable>
);

const styles = StyleSheet.create({
  mark: {
    width: theme.touch,
    height: theme.touch,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: -theme.space.card,
  },
});
