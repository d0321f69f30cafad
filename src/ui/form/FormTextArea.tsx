import { StyleSheet, View } from 'react-native';
import { IconTextField } from '@/icons/fields';
import { theme } from '@/theme';
import { FormInput, type FormInputProps } from './FormInput';

type Props = FormInputProps & {
  /** The number of lines that show before the text scrolls. */
  readonly rowSpan?: number;
};

const bubble = <IconTextField color={theme.colorSecondary40} />;

/** A row for several lines of text. */
export const FormTextArea = ({ icon = bubble, rowSpan = 3, ...input }: Props) => (
  <FormInput {...input} rows={rowSpan} icon={<View style={styles.icon}>{icon}</View>} />
);

const styles = StyleSheet.create({ icon: { alignSelf: 'flex-start', paddingTop: 12 } });
