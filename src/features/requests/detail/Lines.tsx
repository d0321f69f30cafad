/*
 * Lists the positions of a request, each with its amount, text, price and any files. The amounts
 * get a common minimum width worked out from the longest of them, so that the texts beside them
 * start at the same place.
 */
import { StyleSheet, View } from 'react-native';
import type { RequestLine } from '@/state';
import { toAmount } from '@/subjects/requests/values';
import { theme } from '@/theme';
import { FileTiles } from '@/ui/files/FileTiles';
import { Text } from '@/ui/Text';

/** The widest one, so that the names form a column. */
const DIGIT = 9;

/** The things or costs of which a request consists. Costs have no number. */
export function Lines({ lines }: { readonly lines: readonly RequestLine[] }) {
  // Amounts of 5, 12 and 100 give 3 digits and a width of (3 + 1) * 9 = 36, where the extra one
  // makes room for the "x". For an empty list the result is -Infinity, which goes unused as no row
  // is drawn.
  const digits = Math.max(...lines.map(({ amount = 1 }) => `${amount}`.length));
  // `name` and `note` step in only where `content` and `description` are undefined.
  return lines.map(({ name, content = name, amount = 1, price, note, description = note, files }, at) => (
    <View key={at} style={styles.item}>
      <View accessible style={styles.line}>
        <Text look="note" style={{ minWidth: (digits + 1) * DIGIT }}>
          {amount}x
        </Text>
        <View style={styles.name}>
          <Text look="note" color="neutral80">
            {content}
          </Text>
          {description ? <Text look="caption">{description}</Text> : null}
        </View>
        <Text look="note" color="neutral80">
          {toAmount(price)}
        </Text>
      </View>
      {files?.length ? <FileTiles files={files} /> : null}
    </View>
  ));
}

const styles = StyleSheet.create({
  item: { gap: theme.space.card },
  line: { flexDirection: 'row', gap: theme.space.card },
  name: { flex: 1 },
});
