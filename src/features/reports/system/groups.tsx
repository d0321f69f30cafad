import { IconCalendarCheck, IconClockSolid, IconIdCards } from '@/icons/reports';
import type { MessageCatalog, MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages as Home } from '@/messages/homeWidgets';
import { Messages } from '@/messages/reports';
import type { ReportChartDescriptor, ReportGroup } from '../props';

const byPerson = { branch: true, department: true, position: true };
const byDay = { ...byPerson, day: true };

type Report = Omit<ReportChartDescriptor, 'title'> & { readonly title: MessageEntry };

const bars = (title: MessageEntry, api: string, chart: 1 | 2 = 1): Report => ({
  title,
  api: `report/${api}`,
  chart,
  filter: byDay,
});

const people = (
  title: MessageEntry,
  { chart, list }: { readonly chart?: string; readonly list?: ReportChartDescriptor['listType'] },
  path = chart,
): Report => ({
  title,
  ...(chart && { api: `report/employee-tab/${chart}`, chart: 3 }),
  ...(list && { apiList: `report/employee-tab/${path}-user`, listType: list }),
  filter: byPerson,
});

const groups = [
  {
    title: Home.report_timekeeping,
    icon: <IconCalendarCheck />,
    childs: [
      bars(Home.report_timekeeping, 'clock-tab/employee-clock'),
      bars(Messages.device_report, 'clock-tab/device-clock', 2),
      bars(Messages.clock_in_late_clock_out_early, 'clock-tab/clock-late-soon'),
      bars(Messages.no_clock_in_out, 'clock-tab/not-clock-in-out'),
    ],
  },
  {
    title: Messages.report_personel,
    icon: <IconIdCards />,
    childs: [
      people(Messages.age, { chart: 'age-profile', list: 'age' }),
      people(Common.birthday, { list: 'birthday' }, 'birthday'),
      people(Common.sex, { chart: 'gender', list: 'sex' }),
      people(Messages.qualification, { chart: 'qualification' }),
      people(Messages.labor_contract, { chart: 'contract', list: 'contract' }),
    ],
  },
  {
    title: Messages.report_time,
    icon: <IconClockSolid />,
    childs: [
      bars(Messages.working_hour, 'timesheet-tab/working-hours'),
      bars(Messages.coefficient, 'timesheet-tab/working-day'),
      bars(Common.overtime, 'timesheet-tab/working-overtime'),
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
