/*
 * Loads the counts of the dashboard once for all cards and shows them in three blocks. `blocks`
 * fixes which counts appear, in what order and under which labels; `TodayCounts` draws a card for
 * each block and `Cells` looks up its numbers by name. A block that the reply lacks still gets its
 * card, with blank figures.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconPeople } from '@/icons/records';
import { IconCalendarCheck, IconClockSolid } from '@/icons/reports';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages as Dates } from '@/messages/dates';
import { Today as Messages } from '@/messages/reports';
import { useLoad } from '@/records/useLoad';
import { writeDate } from '@/services/dates';
import type { PropsOf } from '@/services/navigation';
import { getRequest } from '@/services/rest/restClient';
import { theme } from '@/theme';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { SectionTitle } from '@/ui/SectionTitle';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import { useToday } from '@/ui/useToday';
import type { Counts, DashboardCounts } from '../endpoints';
import { readItems } from '../readItems';

interface Block {
  /**
   * Does three jobs: it picks the counts in the reply, the title among the messages, and whether
   * the figures are written as hours.
   */
  readonly key: keyof DashboardCounts;
  readonly icon: ReactNode;
  /**
   * From the name of a count to its label. The order of the entries is the order of the cells.
   */
  readonly cells: Readonly<Record<string, MessageEntry>>;
}

const PATH = 'report/dashboard';

/**
 * These names become the keys of `cells` through the shorthand below, and the counts are looked up
 * by them. Renaming one would leave its cell blank.
 */
const { on_shift, online, share_location, not_checkin, right_checkin, late_checkin } = Messages;
/**
 * `beforer_yesterday` has to keep this spelling, because it is also the key of a count.
 */
const { beforer_yesterday, three_day_ago } = Messages;
const { today, yesterday } = Dates;

/** By the names that the service has for them. */
const blocks: readonly Block[] = [
  {
    key: 'on_working',
    icon: <IconPeople width={20} height={20} />,
    cells: { on_shift, online, share_location, not_checkin, right_checkin, late_checkin },
  },
  { key: 'daily_working', icon: <IconCalendarCheck />, cells: { today, yesterday, beforer_yesterday } },
  { key: 'working_hour', icon: <IconClockSolid />, cells: { yesterday, beforer_yesterday, three_day_ago } },
];

/**
 * The first cell of each block stands out in the `active` colour; those after it are `secondary`.
 */
function Cells({ block: { key, cells }, counts }: { readonly block: Block; readonly counts: Counts }) {
  const { formatMessage } = useIntl();
  const write = (count: Counts[string]) => {
    // Zero is a real count and is written as `0`; only a missing or null one leaves the cell
    // blank.
    if (count === undefined || count === null) return '';
    // Hours go through a message, so that their unit follows the language. The other counts are
    // plain numbers.
    return key === 'working_hour' ? formatMessage(Messages.x_hours, { count }) : String(count);
  };
  return (
    <View style={styles.cells}>
      {Object.entries(cells).map(([name, label], at) => (
        <View key={name} accessible style={styles.cell}>
          <Text look="section" align="center" color={at ? 'secondary' : 'active'}>
            {write(counts[name])}
          </Text>
          <Text look="caption" align="center">
            {formatMessage(label)}
          </Text>
        </View>
      ))}
    </View>
  );
}

/** Who works today, and how much was worked in the last days. */
export default function TodayCounts({ componentId }: PropsOf<'TAB_DASHBOARD'>) {
  const { formatMessage } = useIntl();
  // `readItems` throws if the reply has no `items`, so that case arrives as a failed load and not
  // as three cards of blanks.
  const load = useLoad(() => readItems(getRequest(PATH, {}, { quiet: true })), PATH);
  const date = writeDate(useToday());
  return (
    <CardPage componentId={componentId} title={formatMessage(Messages.tab_dashboard)}>
      <Loaded load={load}>
        {counts =>
          blocks.map((block, at) => (
            <Card key={block.key}>
              <View style={styles.heading}>
                {block.icon}
                <View style={styles.title}>
                  <SectionTitle
                    title={formatMessage(Messages[block.key])}
                    right={!at && <Text look="note">{date}</Text>}
                  />
                </View>
              </View>
              <Cells block={block} counts={counts[block.key] ?? {}} />
            </Card>
          ))
        }
      </Loaded>
    </CardPage>
  );
}

/**
 * At 33.3% three cells fit in a row, so the six of `on_working` wrap into two rows and the other
 * blocks fill one. `rowGap` parts the wrapped rows.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  title: { flex: 1 },
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: theme.space.page },
  cell: { width: '33.3%', alignItems: 'center', paddingHorizontal: theme.space.tight },
});
