/*
 * Adds the translated label and the close icon to an `IconButton`; the caller's `style` comes last
 * and can override the margin.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IconClose } from '@/icons/signs';
import { Messages } from '@/messages/common';
import { theme } from '@/theme';
import { useIntl } from '../intl';
import { IconButton } from './IconButton';

interface Props {
  readonly disabled?: boolean;
  readonly onPress: () => void;
  readonly style?: StyleProp<ViewStyle>;
}

/** Closes a sheet from its upper right corner. */
export const CloseMark = ({ style, ...press }: Props) => (
  <IconButton {...press} label={useIntl().formatMessage(Messages.close)} style={[styles.mark, style]}>
    <IconClose />
  </IconButton>
);

/**
 * The negative margin pulls the square to the right, making up for the blank space around its
 * icon.
 */
const styles = StyleSheet.create({
  mark: { marginRight: -theme.space.card },
});
