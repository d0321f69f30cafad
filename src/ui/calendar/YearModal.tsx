/*
 * Offers nine years in a grid, three to a row, and pages through them nine at a time. A tap on a
 * year answers at once, as does the button for the current year, whichever page is showing.
 */
import { useState } from 'react';
import { Messages } from '@/messages/calendar';
import { AppButton } from '../buttons/Button';
import { useIntl } from '../intl';
import { CellChoice } from './CellChoice';

interface Props {
  readonly selected?: number;
  readonly onAnswer: (year?: number) => void;
}

const SHOWN = 9;

export default function YearModal({ selected, onAnswer }: Props) {
  const { formatMessage } = useIntl();
  const now = new Date().getFullYear();
  const [middle, setMiddle] = useState(selected ?? now);
  // The offset of 4 puts `middle` in the centre of nine: 2026 gives 2022 to 2030, and a step of 1
  // goes on with 2031 to 2039. Change it together with `SHOWN`.
  const years = Array.from({ length: SHOWN }, (_, at) => middle + at - 4);
  return (
    <CellChoice
      title={formatMessage(Messages.select_year)}
      heading={
        <AppButton transparent label={formatMessage(Messages.current_year)} onPress={() => onAnswer(now)} />
      }
      cells={years.map(year => ({ id: year, label: String(year) }))}
      perRow={3}
      selected={selected}
      onStep={by => setMiddle(middle + by * SHOWN)}
      onSelect={onAnswer}
    />
  );
}
