import { DateRangeBar } from '@/ui/calendar/DateRangeBar';
import MonthModal from '@/ui/calendar/MonthModal';
import PeriodModal from '@/ui/calendar/PeriodModal';
import YearModal from '@/ui/calendar/YearModal';
import { doNothing } from './handlers';
import { Section } from './Section';
import { Stage } from './Stage';

export const Periods = () => (
  <Section title="Periods">
    <DateRangeBar period={['2026-12-28', '2027-01-03']} onChoose={doNothing} />
    <DateRangeBar
      period={['2027-01-03', '2027-01-03']}
      onChoose={doNothing}
      style={{ alignSelf: 'flex-start' }}
    />
    <Stage
      height={480}
      dialogs={[
        <PeriodModal period={['2026-08-27', '2026-09-05']} maxDate="2026-09-20" onAnswer={doNothing} />,
        <PeriodModal
          selectOneDate
          minDate="2026-02-10"
          period={['2026-02-12', '2026-02-12']}
          onAnswer={doNothing}
        />,
        <MonthModal selected={{ year: 2026, month: 9 }} onAnswer={doNothing} />,
        <YearModal selected={2026} onAnswer={doNothing} />,
      ]}
    />
  </Section>
);
