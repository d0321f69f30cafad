import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TopBar } from '@/platform/navigation';
import { theme } from '@/theme';
import { addButton } from '../bars/barButtons';
import { useTopBar } from '../bars/useTopBar';
import { Foot } from './Foot';

interface Props {
  readonly componentId: string;
  readonly title: string;
  readonly buttons?: TopBar['rightButtons'];
  /** Opens the form for a new row. */
  readonly onAdd?: () => void;
  readonly foot?: ReactNode;
  /** A list that scrolls by itself, below whatever stays above it: a search box, tabs. */
  readonly children: ReactNode;
}

/** A list or a chooser: white, with rows across the whole width. */
export function ListPage({ componentId, title, buttons = [], onAdd, foot, children }: Props) {
  const rightButtons = onAdd ? [...buttons, addButton(onAdd)] : buttons;
  useTopBar(componentId, { title, borderless: true, rightButtons });
  return (
    <View style={styles.page}>
      {children}
      {foot ? <Foot>{foot}</Foot> : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.white } });
