import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/common';
import { theme } from '@/theme';
import { useTopBar } from '../bars/useTopBar';
import { useIntl } from '../intl';
import { useSafeArea } from '../safeArea';

interface Props {
  readonly componentId: string;
  readonly title: string;
  /** Adds a save button, for lists in which several rows can be selected. */
  readonly onSave?: () => void;
  readonly children: ReactNode;
}

/** A list to choose from, above the screen that opened it. Closing it selects nothing. */
export function ChooserModal({ componentId, title, onSave, children }: Props) {
  const { formatMessage } = useIntl();
  const { bottom } = useSafeArea();
  useTopBar(componentId, {
    visible: true,
    borderless: true,
    title,
    rightButtons: onSave ? [{ label: formatMessage(Messages.save), onPress: onSave }] : [],
  });
  return <View style={[styles.background, { paddingBottom: bottom }]}>{children}</View>;
}

const styles = StyleSheet.create({ background: { flex: 1, backgroundColor: theme.white } });
