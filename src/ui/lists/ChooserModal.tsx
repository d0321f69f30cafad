import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconClose } from '@/icons/signs';
import { Messages } from '@/messages/common';
import { back } from '@/services/navigation';
import { theme } from '@/theme';
import { useTopBar, useTopBarPress } from '../bars/useTopBar';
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
    leftButtons: [{ id: 'back', label: formatMessage(Messages.close), icon: <IconClose /> }],
    rightButtons: onSave ? [{ id: 'save', label: formatMessage(Messages.save) }] : [],
  });
  useTopBarPress(componentId, button => (button === 'save' ? onSave?.() : back(componentId)));
  return <View style={[styles.background, { paddingBottom: bottom }]}>{children}</View>;
}

const styles = StyleSheet.create({ background: { flex: 1, backgroundColor: theme.white } });
