/*
 * Shows the employees behind a report in a table, where the second column depends on the type of
 * the list. Lists of birthdays also get a button that narrows them to one month. That happens on
 * the rows already loaded, through `isShown`, without another request.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/reports';
import { gotoRoute } from '@/services/navigation';
import { askOnScreen } from '@/services/notices/ask';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { DataTable } from '@/ui/lists/DataTable';
import { Text } from '@/ui/Text';
import type { ReportChartDescriptor } from '../props';

interface Birthday {
  readonly day?: number;
  readonly month?: number;
  readonly year?: number;
}

/**
 * Each field is optional, as a list need not fill the columns that belong to another type.
 */
export interface ReportRow {
  readonly name?: string;
  readonly age?: number;
  readonly birthday_extra?: Birthday | null;
  readonly gender?: string;
  readonly contract?: string;
  readonly position?: string;
  readonly department?: string;
  readonly branch?: string;
}

type ListType = NonNullable<ReportChartDescriptor['listType']>;

/**
 * Parts that are missing or 0 are left out: day 5 and month 6 without a year give `5/6`.
 */
const writeBirthday = ({ day, month, year }: Birthday) => [day, month, year].filter(Boolean).join('/');

/** The column that differs from list to list. */
const values = {
  age: { title: Messages.age, width: 90, read: ({ age }: ReportRow) => age },
  birthday: {
    title: Common.birthday,
    width: 110,
    // Without a birthday this passes on null or undefined, so `writeBirthday` never has to take
    // one apart.
    read: ({ birthday_extra }: ReportRow) => birthday_extra && writeBirthday(birthday_extra),
  },
  sex: { title: Common.sex, width: 90, read: ({ gender }: ReportRow) => gender },
  contract: { title: Messages.labor_contract, width: 170, read: ({ contract }: ReportRow) => contract },
};

interface Month {
  readonly id: number;
  readonly name?: string;
  readonly value: number;
}

/** Whose birthday is in a month. The same month once more shows everybody again. */
function useMonth() {
  const [month, setMonth] = useState<Month>();
  // `month` is handed over as the selected item, and the promise settles with what `onItemSelect`
  // receives.
  async function choose() {
    const chosen = await askOnScreen<Month>(onItemSelect =>
      gotoRoute('FILTER_MONTH', { selectedItem: month, onItemSelect }),
    );
    // An empty answer changes nothing. With May set, choosing May again has the same `id` and
    // clears the month, while June replaces it.
    if (chosen) setMonth(chosen.id === month?.id ? undefined : chosen);
  }
  // Without a month every row passes. With one, `Number` lets the text `5` match the value 5, and
  // a row without a birthday becomes NaN, which equals no month, so it is hidden.
  const isShown = ({ birthday_extra }: ReportRow) => !month || Number(birthday_extra?.month) === month.value;
  return { month, choose, isShown };
}

interface Props {
  readonly type: ListType;
  readonly rows: readonly ReportRow[];
  /** To which the report is narrowed. */
  readonly units: string;
}

/** The employees behind a report. */
export function ReportTable({ type, rows, units }: Props) {
  const { formatMessage } = useIntl();
  // Called for each type, since hooks may not depend on a condition. Other lists have no button to
  // set a month, so all their rows stay.
  const { month, choose, isShown } = useMonth();
  // `title` is a message that must still be formatted; `width` and `read` go into the column as
  // they are.
  const { title, ...value } = values[type];
  // Reads `Month` at first and `Month: June` once June is chosen.
  const monthLabel = [formatMessage(Lists.month), month?.name].filter(Boolean).join(': ');
  return (
    <View style={styles.all}>
      {units !== '' && (
        <Text look="note" style={styles.units}>
          {units}
        </Text>
      )}
      {type === 'birthday' && <AppButton transparent label={monthLabel} onPress={choose} />}
      <DataTable
        isPage
        rows={rows.filter(isShown)}
        columns={[
          { title: formatMessage(Common.full_name), width: 150, read: ({ name }) => name },
          { title: formatMessage(title), ...value },
          { title: formatMessage(Lists.position), width: 150, read: ({ position }) => position },
          { title: formatMessage(Lists.department), width: 150, read: ({ department }) => department },
          { title: formatMessage(Lists.branch), width: 150, read: ({ branch }) => branch },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1, backgroundColor: theme.white },
  units: { padding: theme.space.page },
});
