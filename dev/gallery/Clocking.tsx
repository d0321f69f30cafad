import { gotoRoute } from '@/services/navigation';
import { ask } from '@/services/notices/ask';
import { showOfflineSyncingDialog } from '@/services/notices/overlays';
import { getStore } from '@/services/store';
import { actions, type ShiftChoice, type TimeSheetData } from '@/state';
import { AppButton } from '@/ui/buttons/Button';
import { showAnswer } from './handlers';
import { Section } from './Section';

const shift = (id: number, name: string, from: string, to: string): ShiftChoice => ({
  shift: {
    id,
    name,
    start_time: `2026-11-25 ${from}:00`,
    end_time: `2026-11-${to < from ? 26 : 25} ${to}:00`,
  },
  clock_type: 'clock_in',
});
const morning = shift(1, 'Ca sáng', '07:00', '12:00');
const office = shift(2, 'Ca hành chính văn phòng Khối Vận hành và Chăm sóc khách hàng', '08:00', '17:30');
const night = { ...shift(3, 'Ca đêm kho lạnh', '22:00', '06:00'), is_yesterday: 1 };
const late = shift(4, 'Ca tối', '17:00', '01:00');
const onCall: ShiftChoice = { shift: { id: 'on_call', name: 'Ca cá nhân' }, clock_type: 'clock_in' };
const abroad = { ...morning, shift: { ...morning.shift, id: 5, timezone: 'Asia/Tokyo' } };
const many = Array.from({ length: 20 }, (_, index) =>
  shift(index + 10, `Ca ${index + 1}${index % 3 ? '' : ' – Thu ngân quầy'}`, '07:00', '12:00'),
);

const choose = (shifts?: readonly ShiftChoice[], isRecommended?: boolean) => () =>
  gotoRoute('SHIFT_SELECT_MODAL', { shifts, isRecommended, onPressLeftButton: showAnswer });
const open = (name: string, props?: object) => async () => showAnswer(await ask(name, props));
const guide = (manufacturer: string) => open('BATTERY_GUIDE', { deviceInfo: { manufacturer } });
const message = 'Bạn đang ở ngoài nơi làm việc.\nVui lòng đến gần hơn và thử lại.';
const gpsData = {
  target_location: { latitude: '10.7743', longitude: '106.7034', radius: 200 },
  user_location: { latitude: 10.7811, longitude: 106.7042 },
};

const waiting = (id: string, time: string, given: Partial<TimeSheetData> = {}): TimeSheetData => ({
  id,
  time,
  user_id: '1',
  shop_id: '1',
  date: '25/11/2026',
  image: { name: '', mime: '' },
  ...given,
});
const day = [
  waiting('3', '17:31:00', { status: 'clock_out', shift: office.shift }),
  waiting('2', '12:02:10'),
  waiting('1', '07:58:40', { status: 'clock_in', shift: morning.shift }),
];

function listWaiting() {
  const { dispatch } = getStore();
  dispatch(
    actions.queryOfflineDataTimeSheetSuccess({ '25/11/2026': day, '24/11/2026': [waiting('0', '08:00:00')] }),
  );
  dispatch(actions.changeSyncAll({ isSyncing: true, total: 5, current: 4 }));
  dispatch(actions.changeSyncStatus({ record: waiting('3', ''), isSyncing: true }));
  gotoRoute('OFFLINE_TIMESHEET_LIST');
}

const screens = {
  'One shift': choose([morning]),
  'Four shifts': choose([morning, office, night, late]),
  'Twenty shifts': choose(many),
  'Suggested shifts': choose([morning, office, late], true),
  'A personal shift': choose([onCall]),
  'No shift': choose(),
  'Other zones': choose([morning, abroad]),
  'Too far away': open('GPS_FAILURE', { message, gpsData }),
  'Too far away, and a photo helps': open('GPS_FAILURE', { message, isRepairable: true }),
  'A photo or a code': open('PHOTO_OR_CODE', { message }),
  'A face that was not recognised': open('FACE_NOT_RECOGNISED', { shift_name: 'Ca sáng', time: '07:02' }),
  'Offline clock': open('OFFLINE_CLOCK'),
  'Waiting clocks': listWaiting,
  'Waiting clocks, asked about': () => showOfflineSyncingDialog(true),
  'Before the system asks for the position': open('POSITION_DISCLOSURE'),
  'Battery guide, Samsung': guide('SAMSUNG'),
  'Battery guide, Xiaomi': guide('xiaomi'),
  'Battery guide, other': guide('OPPO'),
};

export const Clocking = () => (
  <Section title="Clocking in">
    {Object.entries(screens).map(([name, show]) => (
      <AppButton key={name} label={name} bordered onPress={show} />
    ))}
  </Section>
);
