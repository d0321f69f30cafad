import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TopBar } from '@/platform/navigation';
import { theme } from '@/theme';
import { useTopBar } from '../bars/useTopBar';
import { FormBody } from '../form/FormBody';
import { Foot } from './Foot';

interface Props {
  readonly componentId: string;
  readonly title: string;
  /** What sends the form belongs here. */
  readonly buttons?: TopBar['rightButtons'];
  readonly foot?: ReactNode;
  /** Lies at the end of the screen, or below the rows if they need more room. */
  readonly end?: ReactNode;
  readonly children: ReactNode;
}

/** A form: white, with its rows clear of the keyboard. */
export function FormPage({ componentId, title, buttons, foot, end, children }: Props) {
  useTopBar(componentId, { title, rightButtons: buttons });
  return (
    <View style={styles.page}>
      <FormBody end={end}>{children}</FormBody>
      {foot ? <Foot>{foot}</Foot> : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.white } });
