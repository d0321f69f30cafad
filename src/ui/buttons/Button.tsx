import { type ButtonProps, ButtonShape } from './ButtonShape';

interface Props extends ButtonProps {
  readonly bordered?: boolean;
  readonly borderedError?: boolean;
  readonly transparent?: boolean;
}

/** The app's standard button, filled by default. */
export function AppButton({ bordered, borderedError, transparent, ...button }: Props) {
  const look = bordered || borderedError ? 'outlined' : 'filled';
  return (
    <ButtonShape
      {...button}
      look={transparent ? 'plain' : look}
      color={borderedError ? 'error' : 'primary'}
    />
  );
}
