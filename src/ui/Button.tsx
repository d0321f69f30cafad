/*
 * Turns three flags into the look and colour of a `ButtonShape`. `transparent` wins over both
 * borders for the look, yet `borderedError` still sets the error colour.
 */
import { type ButtonProps, ButtonShape } from './ButtonShape';

interface Props extends ButtonProps {
  readonly bordered?: boolean;
  readonly borderedError?: boolean;
  readonly transparent?: boolean;
}

/** The app's standard button: filled unless told otherwise. */
export const AppButton = ({ bordered, borderedError, transparent, ...button }: Props) => (
  <ButtonShape
    {...button}
    look={transparent ? 'plain' : bordered || borderedError ? 'outlined' : 'filled'}
    color={borderedError ? 'error' : 'primary'}
  />
);
