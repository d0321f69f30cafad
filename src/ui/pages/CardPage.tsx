import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { TopBar } from '@/platform/navigation';
import { theme } from '@/theme';
import { useTopBar } from '../bars/useTopBar';
import { Foot } from './Foot';

interface Props {
  readonly componentId: string;
  readonly title: string;
  readonly buttons?: TopBar['rightButtons'];
  /** Buttons that stay at the lower edge. */
  readonly foot?: ReactNode;
  readonly children: ReactNode;
}

/** A menu, an overview or a record: white cards on grey, in sections. */
export function CardPage({ componentId, title, buttons, foot, children }: Props) {
  useTopBar(componentId, { title, borderless: true, rightButtons: buttons });
  return (
    <View style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      {foot ? <Foot>{foot}</Foot> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.background },
  content: {
    flexGrow: 1,
    gap: theme.space.section,
    padding: theme.space.page,
    paddingBottom: theme.space.end,
  },
});
