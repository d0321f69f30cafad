/*
 * Turns the rows that a request's body describes into text on the page. EntryRows tells entries
 * from headings and remarks, and hands the entries to EntryRow, which picks the plain or the
 * copyable look.
 */
import { CopyFact } from '@/ui/cards/CopyFact';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { Entry, Rows } from './entries';

function EntryRow({ label, value, isMain, canCopy }: Entry) {
  const { formatMessage } = useIntl();
  // A plain string is shown as it stands; anything else is a message to translate.
  const name = typeof label === 'string' ? label : formatMessage(label);
  // The row stays if there is nothing to show, so that one sees what has been left empty.
  const fact = {
    label: name,
    value: value || ' ',
    bold: isMain,
    color: isMain ? 'primary' : undefined,
  } as const;
  // The placeholder for an empty value must not be offered for copying, hence the test of `value`
  // itself.
  return canCopy && value ? <CopyFact {...fact} /> : <Fact {...fact} />;
}

export function EntryRows({ rows }: { readonly rows: Rows }) {
  const { formatMessage } = useIntl();
  return rows.map((row, at) => {
    // The key `label` is what tells the two kinds of row apart, so a heading must not get one.
    if ('label' in row) return <EntryRow key={at} {...row} />;
    const { heading, remark } = row;
    // A row with both a heading and a remark shows just the heading.
    return heading ? (
      <Text key={at} role="heading" look="note" bold>
        {formatMessage(heading)}
      </Text>
    ) : (
      <Text key={at} look="note">
        {remark && formatMessage(remark)}
      </Text>
    );
  });
}
