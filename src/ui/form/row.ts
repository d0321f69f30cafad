import type { StyleProp, ViewStyle } from 'react-native';

/** A row needs a name: its label or, without one, its placeholder. */
type Name =
  | { readonly label: string; readonly required?: boolean; readonly placeholder?: string }
  | { readonly label?: undefined; readonly required?: undefined; readonly placeholder: string };

/** The props that all rows of a form share. */
export type RowProps = Name & {
  readonly disabled?: boolean;
  /** What is wrong with the value; shown below the row and announced by screen readers. */
  readonly error?: string;
  readonly style?: StyleProp<ViewStyle>;
};

export interface Named {
  /** Said by screen readers in place of a label or placeholder that several rows share. */
  readonly name?: string;
}
