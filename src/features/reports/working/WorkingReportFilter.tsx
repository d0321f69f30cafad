/*
 * Draws the bar with which a report's period and scope are changed. It holds no state: the page
 * creates the filter with useWorkingFilter and passes it in, the buttons call the filter's
 * functions, and the new values come back with the next rendering. The same object feeds the
 * page's query, so the bar and the loaded figures speak of the same period.
 */
import { StyleSheet, View } from 'react-native';
import { IconExchange } from '@/icons/reports';
import { IconChevronDown } from '@/icons/signs';
import { Messages as Lists } from '@/messages/lists';
import { Working as Messages } from '@/messages/reports';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { FilterIcon } from '@/ui/lists/FilterIcon';
import { Text } from '@/ui/Text';
import { writePeriod } from './period';
import type { WorkingFilter } from './useWorkingFilter';

interface Props {
  readonly filter: WorkingFilter;
  /**
   * Left out, it counts as true. OverviewReport passes false because its query carries a period
   * and nothing else.
   */
  readonly hasScope?: boolean;
}

/** Stands above each page of the report. */
export function WorkingReportFilter({ filter, hasScope = true }: Props) {
  const intl = useIntl();
  // A missing month means a whole year: { year: 2024, month: 3 } is labelled by month and { year:
  // 2024 } by year. The label names the present unit, not the one a press leads to.
  const { period, isNarrowed } = filter;
  return (
    <View style={styles.bar}>
      <Pressable onPress={filter.switchUnit} style={[styles.button, styles.unit]}>
        <Text look="note" numberOfLines={1}>
          {intl.formatMessage(period.month ? Messages.by_month : Messages.by_year)}
        </Text>
        <IconExchange color={theme.colorSecondaryLight} />
      </Pressable>
      <Pressable onPress={filter.choosePeriod} style={[styles.button, styles.period]}>
        <Text look="note" color="secondary" numberOfLines={1} style={styles.text}>
          {writePeriod(period, intl)}
        </Text>
        <IconChevronDown color={theme.colorSecondaryLight} />
      </Pressable>
      {hasScope && (
        <Pressable
          aria-label={intl.formatMessage(Lists.filter)}
          aria-pressed={isNarrowed}
          onPress={filter.chooseScope}
          style={styles.button}
        >
          <FilterIcon isOn={isNarrowed} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * Spare width is split one to two between unit and period. The period may also shrink, so a long
 * month name is cut to one line before the other buttons give way.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: theme.space.label },
  button: {
    minWidth: theme.touch,
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.tight,
    paddingHorizontal: theme.space.label,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  unit: { flexGrow: 1 },
  period: { flexGrow: 2, flexShrink: 1 },
  text: { flexGrow: 1, flexShrink: 1 },
});
