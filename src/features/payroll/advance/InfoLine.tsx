import { StyleSheet, View } from 'react-native';
import { IconRowChevron } from '@/icons/signs';
import { openLink } from '@/services/navigation/openLink';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { CopyButton, CopyFact } from '@/ui/cards/CopyFact';
import { Fact } from '@/ui/cards/Fact';
import type { Flag } from '../props';

export interface LoanInfo {
  readonly name: string;
  readonly value?: string | number;
  readonly url?: string;
  readonly is_copyable?: Flag;
}

/** Something that the supplier tells about a loan: a value or a link, which may be copied. */
export function InfoLine({ name, value = '', url, is_copyable }: LoanInfo) {
  if (url)
    return (
      <View style={styles.line}>
        <Pressable role="link" aria-label={name} onPress={() => void openLink(url)} style={styles.link}>
          <View style={styles.fact}>
            <Fact label={name} value={value || ' '} color="primary" />
          </View>
          <IconRowChevron />
        </Pressable>
        {Number(is_copyable) ? <CopyButton label={name} value={value || url} /> : null}
      </View>
    );
  const fact = { label: name, value: value || ' ' };
  return Number(is_copyable) ? <CopyFact {...fact} /> : <Fact {...fact} />;
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  link: {
    flex: 1,
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.label,
    paddingVertical: theme.space.label,
    marginVertical: -theme.space.label,
  },
  fact: { flex: 1 },
});
