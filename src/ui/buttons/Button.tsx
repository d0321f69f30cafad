import { type ButtonProps, ButtonShape } from './ButtonShape';

interface Props extends ButtonProps {
  readonly bordered?: boolean;
  readonly borderedError?: boolean;
  /** Red and filled, for what can't be undone. Only in the dialog that asks about it. */
  readonly danger?: boolean;
  readonly transparent?: boolean;
}

/** The app's standard button, filled by default. */
export function AppButton({ bordered, borderedError, danger, transparent, ...button }: Props) {
  const look = bordered || borderedError ? 'outlined' : 'filled';
  return (
    <ButtonShape
      {...button}
      look={transparent ? 'plain' : look}
      color={borderedError || danger ? 'error' : 'primary'}
    />
  );
}
