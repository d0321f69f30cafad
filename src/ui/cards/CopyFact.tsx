import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconCopy } from '@/icons/records';
import { Messages } from '@/messages/common';
import { theme } from '@/theme';
import { IconButton } from '../buttons/IconButton';
import { useIntl } from '../intl';
import { copyText } from './copyText';
import { Fact } from './Fact';

interface Props extends ComponentProps<typeof Fact> {
  readonly value: string | number;
}

export const CopyButton = ({ label, value }: Pick<Props, 'label' | 'value'>) => (
  <IconButton
    label={`${useIntl().formatMessage(Messages.copy)}: ${label}`}
    onPress={() => void copyText(String(value))}
    style={styles.copy}
  >
    <IconCopy width={12} height={16} color={theme.colorPrimary} />
  </IconButton>
);

/** A value that people need elsewhere, such as an account number. */
export const CopyFact = (fact: Props) => (
  <View style={styles.line}>
    <View style={styles.fact}>
      <Fact {...fact} />
    </View>
    <CopyButton {...fact} />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  fact: { flex: 1 },
  // Larger than the line, so that it is easy to press.
  copy: { marginVertical: -theme.space.card, marginRight: -theme.space.card },
});
