import { StyleSheet, View } from 'react-native';
import { IconCopy } from '@/icons/records';
import { IconRowChevron } from '@/icons/signs';
import { Messages } from '@/messages/requestDetail';
import { copyText } from '@/services/copyText';
import { openLink } from '@/services/navigation/openLink';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';

export interface LoanInfo {
  readonly name: string;
  readonly value?: string | number;
  readonly url?: string;
  readonly is_copyable?: boolean | number;
}

/** Something that the supplier tells about a loan: a value that may be copied, or a link. */
export function InfoLine({ name, value = '', url, is_copyable }: LoanInfo) {
  const { formatMessage } = useIntl();
  if (url)
    return (
      <Pressable role="link" aria-label={name} onPress={() => void openLink(url)} style={styles.line}>
        <View style={styles.fact}>
          <Fact label={name} value={value || ' '} color="primary" />
        </View>
        <IconRowChevron />
      </Pressable>
    );
  const fact = <Fact label={name} value={value || ' '} />;
  if (!is_copyable) return fact;
  return (
    <View style={styles.line}>
      <View style={styles.fact}>{fact}</View>
      <Pressable
        aria-label={`${formatMessage(Messages.copy)}: ${name}`}
        onPress={() => void copyText(String(value))}
        style={styles.copy}
      >
        <IconCopy width={12} height={16} color={theme.colorPrimary} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.label,
    marginVertical: -theme.space.label,
  },
  fact: { flex: 1 },
  copy: { minWidth: theme.touch, minHeight: theme.touch, alignItems: 'center', justifyContent: 'center' },
});
