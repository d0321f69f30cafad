/*
 * Holds the fixed catalogue of system reports in three groups and hands it out with written
 * titles. `bars` and `people` build the two kinds of entries, so that paths, chart type and filter
 * fit together. Titles stay message entries until `menuConst` formats them, so the catalogue
 * itself depends on no language and each call can serve another one.
 */
import { IconCalendarCheck, IconClockSolid, IconIdCards } from '@/icons/reports';
import type { MessageCatalog, MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages as Home } from '@/messages/homeWidgets';
import { Messages } from '@/messages/reports';
import type { ChartPath, ListPath, ReportChartDescriptor, ReportGroup } from '../props';

const byPerson = { branch: true, department: true, position: true };
/**
 * `day` is what makes `ChartReport` offer the button for choosing days.
 */
const byDay = { ...byPerson, day: true };

type Report = Omit<ReportChartDescriptor, 'title'> & { readonly title: MessageEntry };

/**
 * Reports that count by day. `ReportChart` draws a pie for 3 only, so both values allowed here
 * lead to bars.
 */
const bars = (title: MessageEntry, api: ChartPath, chart: 1 | 2 = 1): Report => ({
  title,
  api,
  chart,
  filter: byDay,
});

/**
 * Either part may be missing. The type of a list is paired with its path, so that neither can be
 * given without the other.
 */
interface People {
  readonly chart?: ChartPath;
  readonly list?: readonly [type: ReportChartDescriptor['listType'], path: ListPath];
}

/**
 * Spreading undefined adds no keys, so a report without a chart has no `api` and one without a
 * list no `apiList`. `ChartReport` goes by just that to choose between chart, table and tabs.
 * These reports don't count by day, so their filter has no `day`.
 */
const people = (title: MessageEntry, { chart, list }: People): Report => ({
  title,
  ...(chart && { api: chart, chart: 3 }),
  ...(list && { listType: list[0], apiList: list[1] }),
  filter: byPerson,
});

/**
 * The formatted titles serve as keys, those of groups in `ReportMenu` and those of `childs` in
 * `ReportList`. They must therefore differ among their neighbours in each language.
 */
const groups = [
  {
    title: Home.report_timekeeping,
    icon: <IconCalendarCheck />,
    childs: [
      bars(Home.report_timekeeping, 'report/clock-tab/employee-clock'),
      bars(Messages.device_report, 'report/clock-tab/device-clock', 2),
      bars(Messages.clock_in_late_clock_out_early, 'report/clock-tab/clock-late-soon'),
      bars(Messages.no_clock_in_out, 'report/clock-tab/not-clock-in-out'),
    ],
  },
  {
    title: Messages.report_personel,
    icon: <IconIdCards />,
    childs: [
      people(Messages.age, {
        chart: 'report/employee-tab/age-profile',
        list: ['age', 'report/employee-tab/age-profile-user'],
      }),
      people(Common.birthday, { list: ['birthday', 'report/employee-tab/birthday-user'] }),
      people(Common.sex, {
        chart: 'report/employee-tab/gender',
        list: ['sex', 'report/employee-tab/gender-user'],
      }),
      people(Messages.qualification, { chart: 'report/employee-tab/qualification' }),
      people(Messages.labor_contract, {
        chart: 'report/employee-tab/contract',
        list: ['contract', 'report/employee-tab/contract-user'],
      }),
    ],
  },
  {
    title: Messages.report_time,
    icon: <IconClockSolid />,
    childs: [
      bars(Messages.working_hour, 'report/timesheet-tab/working-hours'),
      bars(Messages.coefficient, 'report/timesheet-tab/working-day'),
      bars(Common.overtime, 'report/timesheet-tab/working-overtime'),
    ],
  },
];

/** The system's reports, with their titles in the current language. */
export const menuConst = ({ formatMessage }: MessageCatalog): readonly ReportGroup[] =>
  groups.map(group => ({
    ...group,
    title: formatMessage(group.title),
    childs: group.childs.map(report => ({ ...report, title: formatMessage(report.title) })),
  }));
