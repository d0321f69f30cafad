import type { ReactNode } from 'react';
import type { Path } from '@/services/rest/endpoints';
import type { Id } from '@/state';

export type ListPath = Extract<Path, `report/employee-tab/${string}-user`>;
export type ChartPath = Exclude<Extract<Path, `report/${string}-tab/${string}`>, ListPath>;

/** A system report. It has a chart, a list of employees, or both. */
export interface ReportChartDescriptor {
  readonly title: string;
  readonly api?: ChartPath;
  readonly apiList?: ListPath;
  readonly listType?: 'age' | 'birthday' | 'sex' | 'contract';
  /** 1: bars of two series; 2: bars of three series; 3: a pie. */
  readonly chart?: 1 | 2 | 3;
  readonly filter?: {
    /** Whether the report takes a period. */
    readonly day?: boolean;
    readonly branch?: boolean;
    readonly department?: boolean;
    readonly position?: boolean;
  };
}

export interface ReportGroup {
  readonly title: string;
  readonly icon?: ReactNode;
  readonly childs: readonly ReportChartDescriptor[];
}

interface ReportGroupProps {
  readonly chart: ReportGroup;
}

export interface ChartReportProps {
  readonly chart: ReportChartDescriptor;
}

export interface DashboardListProps {
  /** What the dashboards are about: "employee", "payroll" and so on. */
  readonly source: string;
}

export interface DashboardProps extends DashboardListProps {
  readonly customized_dashboard_id: Id;
  /** Shows the pinned charts only. */
  readonly in_dashboard?: boolean | number;
  readonly params?: { readonly group_id?: Id };
}

declare module '@/services/navigation' {
  interface ScreenProps {
    TAB_REPORT: object;
    LIST_REPORT: ReportGroupProps;
    CHART_REPORT: ChartReportProps;
    DASH_BOARD_LIST: DashboardListProps;
    MY_REPORT_VIEW: DashboardProps;
    TAB_DASHBOARD: object;
    WORKING_REPORT: object;
  }
}
