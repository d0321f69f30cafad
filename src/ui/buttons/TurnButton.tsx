import { StyleSheet } from 'react-native';
import { IconBack } from '@/icons/controls';
import { IconButton } from './IconButton';

interface Props {
  readonly label: string;
  readonly to: 'previous' | 'next';
  readonly onPress: () => void;
}

/** An arrow to the page, month or year before or after. */
export const TurnButton = ({ to, ...button }: Props) => (
  <IconButton {...button} style={to === 'next' && styles.turned}>
    <IconBack />
  </IconButton>
);

const styles = StyleSheet.create({ turned: { transform: [{ rotate: '180deg' }] } });
