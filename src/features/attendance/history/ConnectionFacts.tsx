/*
 * Turns a record's connection_info into a card of three facts, and draws no section at all for a
 * record without it.
 */
import { Messages } from '@/messages/clockRecords';
import { Messages as Lists } from '@/messages/lists';
import { Messages as Chooser } from '@/messages/shiftChooser';
import type { TimekeeperLog } from '@/state';
import { Card } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { Section } from '@/ui/Section';

/** The network of the phone, and whether its access point was faked. */
export function ConnectionFacts({ record }: { readonly record: TimekeeperLog }) {
  const { formatMessage } = useIntl();
  if (!record.connection_info) return null;
  const { connection_type, ssid, bssid, is_fake_bssid } = record.connection_info;
  // Stays empty when the flag is missing or 0, and so also serves as the switch for the error
  // colour below. A faked record without a bssid still shows the bracketed warning by itself.
  const fake = is_fake_bssid ? ` (${formatMessage(Messages.fake_bssid)})` : '';
  return (
    <Section title={formatMessage(Messages.clock_info)}>
      <Card>
        <Fact label={formatMessage(Chooser.connection_type_is)} value={connection_type} />
        <Fact label={formatMessage(Lists.name)} value={ssid} />
        <Fact label="BSSID" value={`${bssid ?? ''}${fake}`} color={fake ? 'error' : undefined} />
      </Card>
    </Section>
  );
}
