import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A row is named by the label above it, or else by its placeholder. */
type Name =
  | { readonly label: string; readonly required?: boolean; readonly placeholder?: string }
  | { readonly label?: undefined; readonly required?: undefined; readonly placeholder: string };

/** What every row of a form takes. */
export type RowProps = Name & {
  readonly disabled?: boolean;
  /** What is wrong with the value: shown below the row and read out. */
  readonly error?: string;
  readonly icon?: ReactNode;
  readonly noIcon?: boolean;
  readonly style?: StyleProp<ViewStyle>;
};
