import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EmptyDocumentsIllustration } from '@/icons/emptyStates';
import { Messages } from '@/messages/common';
import { AppButton } from '../buttons/Button';
import { useIntl } from '../intl';
import { Text } from '../Text';

interface Props {
  readonly icon?: ReactNode;
  readonly emptyLabel?: string;
  /** Adds the first item. */
  readonly onAdd?: () => void;
  readonly style?: StyleProp<ViewStyle>;
}

const documents = <EmptyDocumentsIllustration />;

/** Shown when a list or a screen has no content. */
export function EmptyState({ icon = documents, emptyLabel, onAdd, style }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={[styles.state, style]}>
      {icon}
      <Text size={18} weight="medium" color="secondary" align="center">
        {emptyLabel ?? formatMessage(Messages.no_service)}
      </Text>
      {onAdd && <AppButton bordered label={formatMessage(Messages.add)} onPress={onAdd} />}
    </View>
  );
}

const styles = StyleSheet.create({
  state: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
});
