/*
 * Describes the requests for reports and dashboards, with what each takes and answers. It holds
 * types only and adds them to the app's shared list of endpoints, so that a request is checked
 * against its path. Replies are mostly optional fields, and figures may come as numbers or as
 * text, so readers have to convert them and allow for gaps.
 */
import type { Query } from '@/services/rest/query';
import type { Id } from '@/state';
import type {
  ChartReportData,
  CustomizedChart,
  CustomizedDashboard,
  MeasureOption,
} from './dashboards/records';
import type { ReportRow } from './system/ReportTable';
import type { ReportData } from './system/shape';
import type { Source } from './system/sources';
import type { List } from './working/ListChoice';

/**
 * A department's part of the pie of working hours.
 */
export interface DepartmentHourSlice {
  readonly label?: string;
  /** A share in percent. */
  readonly value?: string | number;
  /**
   * Written unlike the other fields, in camel case; the name has to match the reply.
   */
  readonly realHour?: string | number;
}

/**
 * A person in one of the top lists. The same shape serves each list, so a row needn't have both
 * figures.
 */
export interface TopListRow {
  readonly user_obj?: { readonly id?: Id; readonly name?: string };
  readonly count_in_time?: string | number;
  readonly real_working_minutes?: string | number;
}

/**
 * The names are open, so a reader must expect that the one it asks for is missing or null.
 */
export type Counts = Readonly<Record<string, string | number | null | undefined>>;

export interface DashboardCounts {
  readonly on_working?: Counts;
  readonly daily_working?: Counts;
  readonly working_hour?: Counts;
}

/**
 * Shared by the requests of the clock, timesheet and employee tabs. Each field narrows the report
 * and may be left out.
 */
interface ReportFilter {
  readonly first_day?: string;
  readonly last_day?: string;
  readonly branch_ids?: readonly Id[];
  readonly department_ids?: readonly Id[];
  readonly position_ids?: readonly Id[];
}

/** What a chart counts, of whom and when. */
export interface ChartFields {
  readonly customized_chart_id: Id;
  /**
   * Never "table" when built by toChartQuery, which asks for bars instead.
   */
  readonly type: string;
  /**
   * Empty for a chart without a group, and "customized_fields" without its number for a custom
   * field.
   */
  readonly group_field: string;
  readonly sub_group_field: string;
  /**
   * Only for a custom group: "35" for a chart grouped by "customized_fields35".
   */
  readonly customized_field_id?: string;
  /**
   * Either 1 or absent; there is no 0 for other measures.
   */
  readonly is_payroll?: 1;
  readonly limit?: number;
  /**
   * The period comes from the chart's filters if they have one, or else from the chart itself.
   */
  readonly start_date?: string;
  readonly end_date?: string;
  readonly chart_date_type?: string;
  readonly chart_source?: string;
  /**
   * The chart's own source, or that of the dashboard if it has none; chart_source has no such
   * fallback.
   */
  readonly source: string;
  /**
   * 0 where dashboard_id names the owner instead.
   */
  readonly bundle_id: Id;
  readonly dashboard_id?: Id;
}

/** With its measures, as `measure_field[id]`, and the chosen values of filters, as `assignee_ids[0]`. */
export type ChartQuery = ChartFields & Query;

/**
 * Merges with the interface declared there. The names of the paths matter too: props.ts takes
 * those under "report/employee-tab/" that end in "-user" as lists of employees, and the others
 * under a "-tab" as charts.
 */
declare module '@/services/rest/endpoints' {
  interface Endpoints {
    /** The figures of today and of the last days. */
    'GET report/dashboard': { reply: { readonly items?: DashboardCounts } };

    'GET report/clock-tab/employee-clock': { query: ReportFilter; reply: ReportData };
    'GET report/clock-tab/device-clock': { query: ReportFilter; reply: ReportData };
    'GET report/clock-tab/clock-late-soon': { query: ReportFilter; reply: ReportData };
    'GET report/clock-tab/not-clock-in-out': { query: ReportFilter; reply: ReportData };
    'GET report/timesheet-tab/working-hours': { query: ReportFilter; reply: ReportData };
    'GET report/timesheet-tab/working-day': { query: ReportFilter; reply: ReportData };
    'GET report/timesheet-tab/working-overtime': { query: ReportFilter; reply: ReportData };
    'GET report/employee-tab/age-profile': { query: ReportFilter; reply: ReportData };
    'GET report/employee-tab/gender': { query: ReportFilter; reply: ReportData };
    'GET report/employee-tab/qualification': { query: ReportFilter; reply: ReportData };
    'GET report/employee-tab/contract': { query: ReportFilter; reply: ReportData };
    /** The employees behind the figures. */
    'GET report/employee-tab/age-profile-user': { query: ReportFilter; reply: readonly ReportRow[] };
    'GET report/employee-tab/birthday-user': { query: ReportFilter; reply: readonly ReportRow[] };
    'GET report/employee-tab/gender-user': { query: ReportFilter; reply: readonly ReportRow[] };
    'GET report/employee-tab/contract-user': { query: ReportFilter; reply: readonly ReportRow[] };

    'GET report/get-timekeeping-hour-line-chart': {
      query: { month?: Id; year?: Id; type: string; branch_id?: Id };
      /**
       * Rows with open names, so each value may be undefined.
       */
      reply: readonly Readonly<Record<string, string | number | undefined>>[];
    };
    'GET report/get-timekeeping-hour-pie-chart': {
      query: { month?: Id; year?: Id };
      reply: { readonly department?: readonly DepartmentHourSlice[] };
    };
    'GET report/get-timekeeping-hour-top-list': {
      /**
       * Takes several branches, departments and people, whereas the line chart takes a single
       * branch.
       */
      query: {
        month?: Id;
        year?: Id;
        branch_ids?: readonly Id[];
        department_ids?: readonly Id[];
        user_ids?: readonly Id[];
      };
      /**
       * A list may be missing from the reply, which is not the same as an empty one.
       */
      reply: Partial<Record<List, readonly TopListRow[]>>;
    };

    /** What dashboards are about: the company, its tasks and so on. */
    'GET customized-dashboard/list-menu': { reply: readonly Source[] };
    'GET customized-dashboard/list-customized-dashboard': {
      query: { source: string };
      reply: readonly CustomizedDashboard[];
    };
    'GET customized-chart/list-customized-chart': {
      query: { customized_dashboard_id: Id; bundle_id?: Id; source?: string };
      reply: { readonly items?: readonly CustomizedChart[] };
    };
    /** The same for the dashboard that everybody sees. */
    'GET dashboard-report/pin-charts': {
      query: { customized_dashboard_id: Id; bundle_id?: Id; source?: string };
      reply: { readonly items?: readonly CustomizedChart[] };
    };
    'GET customized-chart/get-groupable-field': {
      query: { bundle_id?: Id; source?: string };
      /**
       * A tree of groups, which getMeasureName searches for the title of a chart's measure.
       */
      reply: { readonly measure?: readonly MeasureOption[] };
    };
    'GET customized-chart/get-report-data': {
      query: ChartQuery;
      /**
       * An empty list is a valid answer, for which the widget shows a note.
       */
      reply: { readonly items?: ChartReportData };
    };
  }
}
