import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconClose } from '@/icons/signs';
import { Messages } from '@/messages/common';
import { back } from '@/services/navigation';
import { useTopBar, useTopBarPress } from '../bars/useTopBar';
import { useIntl } from '../intl';
import { useSafeArea } from '../safeArea';
import { theme } from '../theme';

interface Props {
  readonly componentId: string;
  readonly title: string;
  /** Where several can be chosen: hands them over. */
  readonly onSave?: () => void;
  readonly children: ReactNode;
}

/** A list to choose from, above the screen that asks. Closing it answers nothing. */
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
  return <View style={[styles.ground, { paddingBottom: bottom }]}>{children}</View>;
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: theme.white } });
