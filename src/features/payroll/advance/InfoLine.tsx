import { StyleSheet, View } from 'react-native';
import { IconRowChevron } from '@/icons/signs';
import { openLink } from '@/services/navigation/openLink';
import { isSet } from '@/state/rows';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { CopyButton, CopyFact } from '@/ui/cards/CopyFact';
import { Fact } from '@/ui/cards/Fact';
import type { LoanInfo } from '../props';

/** Something that the supplier tells about a loan: a value or a link, which may be copied. */
export function InfoLine({ name, value, url, is_copyable }: LoanInfo) {
  const text = String(value ?? '');
  if (url)
    return (
      <View style={styles.line}>
        <Pressable role="link" aria-label={name} onPress={() => void openLink(url)} style={styles.link}>
          <View style={styles.fact}>
            <Fact label={name} value={text || ' '} color="primary" />
          </View>
          <IconRowChevron />
        </Pressable>
        {isSet(is_copyable) ? <CopyButton label={name} value={text || url} /> : null}
      </View>
    );
  const fact = { label: name, value: text || ' ' };
  return isSet(is_copyable) ? <CopyFact {...fact} /> : <Fact {...fact} />;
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
