import { StyleSheet } from 'react-native';
import { type ButtonProps, ButtonShape } from './ButtonShape';

interface Props extends ButtonProps {
  readonly outline?: boolean;
}

/** The large button at the end of a sign-in or set-up screen. */
export const RoundButton = ({ outline, style, ...button }: Props) => (
  <ButtonShape
    {...button}
    look={outline ? 'outlined' : 'filled'}
    color="primary"
    size={18}
    style={[styles.round, style]}
  />
);

const styles = StyleSheet.create({ round: { minHeight: 56 } });
