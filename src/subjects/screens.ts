import { type ScreenTable, withProps } from '@/services/navigation/screenTable';

const filter = () => import('./filters/FilterScreen');

export const screens = {
  GENERAL_FILTER: () => import('./filters/GeneralFilter'),
  FILTER_SHIFT: () => import('./filters/FilterShift'),
  FILTER_REGION: withProps(filter, { list: 'region' }),
  FILTER_BRANCH: withProps(filter, { list: 'branch' }),
  FILTER_DEPARTMENT: withProps(filter, { list: 'department' }),
  FILTER_POSITION: withProps(filter, { list: 'position' }),
  FILTER_EMPLOYEE: withProps(filter, { list: 'employee' }),
  FILTER_YEAR: withProps(filter, { list: 'year' }),
  FILTER_MONTH: withProps(filter, { list: 'month' }),
  FILTER_REQUEST: withProps(filter, { list: 'request' }),
} satisfies ScreenTable;
