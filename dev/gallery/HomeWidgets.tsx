/*
 * Draws the widgets of the home tab from fixed data, in their ready, loading and failed states.
 * Widgets that load take a small object with flags, an optional error and data, so each state is
 * made by passing another object. The card of waiting events gets no data as a prop; it reads a
 * Redux store, which a wrapper fills with actions before drawing it. Trying again or closing just
 * shows a message.
 */
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { OfflineEventsCard } from '@/features/clock/home/widgets/offline/OfflineEventsCard';
import { ShortcutFolder } from '@/features/clock/home/widgets/shortcuts/ShortcutFolder';
import { shortcuts } from '@/features/clock/home/widgets/shortcuts/shortcuts';
import { WeekSchedule } from '@/features/clock/home/widgets/week/WeekSchedule';
import { WorkingTotals } from '@/features/clock/home/widgets/working/WorkingTotals';
import type { Load } from '@/records/useLoad';
import { showBriefMessage } from '@/services/notices';
import { actions, rootReducer, type TimeSheetData } from '@/state';
import type { SyncProgress } from '@/state/clocking';
import { OnboardingChecklist } from '@/subjects/onboarding/OnboardingChecklist';
import { toRows } from '@/subjects/onboarding/steps';
import { theme } from '@/theme';
import { Section, Specimen } from './Section';

/**
 * Also given to the checklist as its onClose, so closing shows this same message.
 */
const retry = () => showBriefMessage('Trying again');
const loading = { isLoading: true, retry };
const failed = { isLoading: false, error: 'lost', retry };
/**
 * Keeps the error while loading again. The last sample adds the totals to it, which gives old
 * data, an error and a running load at once.
 */
const trying = { isLoading: true, error: 'lost', retry };
/**
 * The comma after T is needed in a TSX file, where a bare type parameter would be parsed as a tag.
 */
const ready = <T,>(data: T): Load<T> => ({ isLoading: false, retry, data });

/**
 * Builds the least a shift needs here, one per colour: shifts('#7ED321') gives [{ status: { color:
 * '#7ED321' } }].
 */
const shifts = (...colors: readonly string[]) => colors.map(color => ({ status: { color } }));
/**
 * Runs from Monday to Friday with one to four shifts a day; the weekend has no keys, which shows
 * days without data. The 25th, passed as today, is the fullest day.
 */
const week = {
  '2026-11-23': shifts('#7ED321'),
  '2026-11-24': shifts('#FFCB76', '#7ED321'),
  '2026-11-25': shifts('#FF0000', '#FFCB76', '#7ED321', '#6600ff'),
  '2026-11-26': shifts('#C4C4C4'),
  '2026-11-27': shifts('#666666', '#1AA0C8'),
};

/**
 * The figures agree with each other: 11,137 on time and 1,208 late make 12,345 working. They range
 * from one digit to five to show how the numbers fit.
 */
const totals = { on_working: 12_345, late_working: 1_208, on_time: 11_137, not_working: 86, onleave: 7 };

/**
 * Counts of four digits, three digits and zero show how a tab's number fits and what it looks like
 * with nothing to report.
 */
const requestTabs = [
  { key: '0', hash: 'waiting', name: 'Chờ duyệt', number_of_request: 1208 },
  { key: '1', hash: 'approved', name: 'Đã duyệt', number_of_request: 345 },
  { key: '2', hash: 'rejected', name: 'Từ chối', number_of_request: 0 },
];

/**
 * Two of the eleven steps are done, so the checklist appears partly finished.
 */
const steps = [
  { code: 'COMPLETE_COMPANY_INFO', title: 'Hoàn tất thông tin công ty', is_done: 1 },
  { code: 'ADD_NEW_EMPLOYEE', title: 'Thêm nhân viên', is_done: 1 },
  { code: 'CREATE_SHIFTS', title: 'Tạo ca làm việc đầu tiên cho các chi nhánh của bạn', is_done: 0 },
  { code: 'BROWSE_JOB_REQUEST', title: 'Duyệt yêu cầu của nhân viên', is_done: 0 },
  { code: 'SCHEDULE_DEMO', title: 'Đặt lịch tư vấn miễn phí', is_done: 0 },
  { code: 'CREATE_WORK_PROJECT', title: 'Tạo dự án', is_done: 0 },
  { code: 'CREATE_ASSGIN_JOB', title: 'Giao việc', is_done: 0 },
  { code: 'COMPLETE_JOB', title: 'Hoàn thành công việc', is_done: 0 },
  { code: 'GENERATE_OKR_BSC', title: 'Lập OKR', is_done: 0 },
  { code: 'CREATE_GOAL', title: 'Đặt mục tiêu', is_done: 0 },
  { code: 'GENERATE_UPDATE_RESULT', title: 'Cập nhật kết quả', is_done: 0 },
];

/**
 * Fills in the fields a record must have. What is given is spread last and so replaces a default
 * of the same name.
 */
const clock = (id: string, time: string, given: Partial<TimeSheetData>): TimeSheetData => ({
  id,
  user_id: '1',
  shop_id: '1',
  date: '25/11/2026',
  time,
  image: { name: '', mime: '' },
  ...given,
});
const shift = { id: 1, start_time: '2026-11-25 08:00:00', end_time: '2026-11-25 17:30:00' };
const office = { ...shift, name: 'Ca hành chính văn phòng Khối Vận hành và Chăm sóc khách hàng' };
/**
 * Newest first, from 17:31:04 back to 06:00:00. The records differ in what they lack: the second
 * has neither status nor shift, the last has a status but no shift.
 */
const clocks = [
  clock('3', '17:31:04', { status: 'clock_out', shift: office }),
  clock('2', '12:58:40', {}),
  clock('1', '07:56:12', { status: 'clock_in', shift: { ...shift, name: 'Ca sáng' } }),
  clock('0', '06:00:00', { status: 'clock_in' }),
];

/**
 * Gives each card its own store, so the idle sample and the one being sent can show different
 * progress on the same page.
 */
function Waiting({
  events,
  sync,
}: {
  readonly events: readonly TimeSheetData[];
  readonly sync?: SyncProgress;
}) {
  // Made during rendering, so each render starts from the props again and keeps nothing from
  // before.
  const store = createStore(rootReducer);
  // Events are stored under their day, and the key has the same form as the date in the records.
  store.dispatch(actions.queryOfflineDataTimeSheetSuccess({ '25/11/2026': events }));
  // Undefined when there are no events, hence the check before it is marked as being sent.
  const [record] = events;
  if (sync) store.dispatch(actions.changeSyncAll(sync));
  // Marks the first event as on its way. For clocks.slice(2) that is the record with id '1', while
  // the overall progress says 2 of 5.
  if (sync && record) store.dispatch(actions.changeSyncStatus({ record, isSyncing: true }));
  return (
    <Provider store={store}>
      <OfflineEventsCard />
    </Provider>
  );
}

/**
 * The second folder gets two shortcuts and an empty list of tabs, to show it with little in it.
 */
export const HomeWidgets = () => (
  <View style={styles.page}>
    <Section title="Widgets of the home tab">
      <View style={styles.panel}>
        <WeekSchedule today="2026-11-25" load={ready(week)} />
        <WeekSchedule today="2026-11-25" load={loading} />
        <WeekSchedule today="2026-11-25" load={failed} />
        <Waiting events={clocks} />
        <Waiting events={clocks.slice(2)} sync={{ isSyncing: true, total: 5, current: 2 }} />
      </View>
      <OnboardingChecklist rows={toRows(steps)} onClose={retry} />
      <ShortcutFolder shortcuts={shortcuts} requestTabs={ready(requestTabs)} />
      <ShortcutFolder shortcuts={shortcuts.slice(1, 3)} requestTabs={ready([])} />
      <WorkingTotals load={ready(totals)} />
      <Specimen title="Loading">
        <WorkingTotals load={loading} />
      </Specimen>
      <Specimen title="Failed">
        <WorkingTotals load={failed} />
      </Specimen>
      <Specimen title="Failed, trying again">
        <WorkingTotals load={{ ...trying, data: totals }} />
      </Specimen>
    </Section>
  </View>
);

/**
 * Negative margins cancel the padding around a block so its background reaches the edges, and the
 * padding of 16 then moves the content back in line.
 */
const styles = StyleSheet.create({
  page: { marginHorizontal: -16, marginTop: 32, padding: 16, backgroundColor: theme.background },
  panel: { marginHorizontal: -16, gap: 16, padding: 16, backgroundColor: theme.white },
});
