import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TopBar } from '@/platform/navigation';
import { theme } from '@/theme';
import { useTopBar } from '../bars/useTopBar';
import { LowerEdge } from '../safeArea';
import { Foot } from './Foot';

export interface PageProps {
  readonly componentId: string;
  /** A text, or a `Header` that holds more than that. */
  readonly title: TopBar['title'];
  readonly buttons?: TopBar['rightButtons'];
  /** Buttons that stay at the lower edge. */
  readonly foot?: ReactNode;
  readonly children: ReactNode;
}

interface Props extends PageProps {
  /** Draws a line below the top bar. */
  readonly isBarLined?: boolean;
}

/** What all kinds of page share, whether they are pushed or open over another screen. */
export function Page({ componentId, title, buttons, foot, isBarLined, children }: Props) {
  const paddingBottom = useContext(LowerEdge);
  useTopBar(componentId, { visible: true, title, borderless: !isBarLined, rightButtons: buttons });
  return (
    <View style={[styles.page, { paddingBottom }]}>
      {children}
      {foot ? <Foot>{foot}</Foot> : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.white } });
