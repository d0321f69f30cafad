/*
 * Asks for a month by showing the months of one year in `CellChoice`. The year in view is local
 * state that the arrows change; it goes to `onAnswer` only together with a pressed month.
 */
import { useState } from 'react';
import { Messages } from '@/messages/calendar';
import { Months } from '@/messages/dates';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { CellChoice } from './CellChoice';
import type { Month } from './chooseMonth';

interface Props {
  readonly selected?: Month;
  readonly onAnswer: (month?: Month) => void;
}

export default function MonthModal({ selected, onAnswer }: Props) {
  const { formatMessage } = useIntl();
  const [year, setYear] = useState(() => selected?.year ?? new Date().getFullYear());
  // Ids start at 1, so a falsy `month` can only mean a dismissal. The selection is passed on only
  // in its own year, or the same month would look chosen in every year.
  return (
    <CellChoice
      title={formatMessage(Messages.select_month)}
      heading={
        <Text role="heading" aria-live="polite" look="section">
          {year}
        </Text>
      }
      cells={Object.values(Months).map((name, at) => ({ id: at + 1, label: formatMessage(name) }))}
      perRow={4}
      selected={selected?.year === year ? selected.month : undefined}
      onStep={by => setYear(year + by)}
      onSelect={month => onAnswer(month ? { year, month } : undefined)}
    />
  );
}
