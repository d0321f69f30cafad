import { FormInput, type FormInputProps } from './FormInput';

type Props = FormInputProps & {
  /** The number of lines that are always there. The row grows with its text. */
  readonly rowSpan?: number;
};

/** A row for several lines of text. */
export const FormTextArea = ({ rowSpan = 3, ...input }: Props) => <FormInput {...input} rows={rowSpan} />;
