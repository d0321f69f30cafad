import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { AppButton } from '../buttons/Button';
import { Text } from '../Text';
import { Spoken } from './Spoken';

interface Props {
  readonly drawing?: ReactNode;
  /** What is the case, in one sentence. */
  readonly title: string;
  /** What one can do about it. */
  readonly advice?: string;
  readonly button?: { readonly label: string; readonly onPress: () => void };
  readonly isProblem?: boolean;
}

/** In place of a list or a page that has nothing to show: always at the same place, with one way on. */
export const PageState = ({ drawing, title, advice, button, isProblem }: Props) => (
  <View role={isProblem ? 'alert' : undefined} style={styles.state}>
    {/* A problem is read by itself. */}
    {!isProblem && <Spoken text={title} />}
    {drawing}
    <Text role="heading" look="title" align="center">
      {title}
    </Text>
    {advice ? (
      <Text look="note" align="center">
        {advice}
      </Text>
    ) : null}
    {button && <AppButton bordered {...button} style={styles.button} />}
  </View>
);

const styles = StyleSheet.create({
  state: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.label,
    padding: theme.space.section,
  },
  button: { marginTop: theme.space.label },
});
