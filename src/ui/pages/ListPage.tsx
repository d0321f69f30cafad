import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TopBar } from '@/platform/navigation';
import { theme } from '@/theme';
import { useTopBar } from '../bars/useTopBar';
import { Foot } from './Foot';

interface Props {
  readonly componentId: string;
  readonly title: string;
  readonly buttons?: TopBar['rightButtons'];
  readonly foot?: ReactNode;
  /** A list that scrolls by itself, below whatever stays above it: a search box, tabs. */
  readonly children: ReactNode;
}

/** A list or a chooser: white, with rows across the whole width. */
export function ListPage({ componentId, title, buttons, foot, children }: Props) {
  useTopBar(componentId, { title, borderless: true, rightButtons: buttons });
  return (
    <View style={styles.page}>
      {children}
      {foot ? <Foot>{foot}</Foot> : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.white } });
