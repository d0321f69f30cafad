import { File, Paths } from 'expo-file-system';
import { Messages } from '@/messages/clock';
import { toServerTime } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import type { Photo } from '@/services/device/camera';
import type { AppStore } from '@/services/store';
import { actions, type ClockStatus, type ClockType, selectors } from '@/state';
import type { Tap } from './compare';
import type { Phone } from './phone';
import type { Random } from './random';

const screens = [
  'CAMERA',
  'CUSTOM_ALERT_MODAL',
  'CUSTOM_CONFIRM_MODAL',
  'INTRO',
  'OFFLINE_CLOCK',
  'SPINNER',
  'TAB_INOUT_SHIFT',
];

/** The ways to answer the dialogs that open while clocking. */
interface Dialog {
  readonly title?: string;
  readonly content?: unknown;
  onPressOkButton(): void;
  onPressLeftButton(): void;
  onPressRightButton(): void;
  onAnswer(answer: boolean): void;
  onCompleted(photo: Photo): void;
  onError(error: Error): void;
}

function takePhoto(): Photo {
  const { uri } = new File(Paths.cache, 'photo.jpg');
  new File(uri).write('photo');
  return { mime: 'image/jpeg', path: uri, uri, name: 'photo.jpg' };
}

const shiftOf = ({ clock_type, current_employee_shift, employee_shifts }: ClockStatus) => {
  const shift = clock_type === 'clock_out' ? current_employee_shift : employee_shifts?.[0]?.shift;
  return shift && { shift };
};

/** A person who clocks in and out, answers the dialogs, and remembers what they were told. */
export function createPerson(phone: Phone, { chance }: Random, report: (text: string) => void) {
  let store: AppStore;
  let session: Pick<ReturnType<Phone['load']>, 'setApiToken'>;
  let tap: Tap | undefined;
  const taps: Tap[] = [];
  const stored = new Map<string, ClockType | undefined>();

  function answer(name: string, dialog: Dialog) {
    const agrees = chance(0.7);
    report(`  ${name} ${dialog.title ?? ''} ${dialog.content ?? ''}: ${agrees ? 'yes' : 'no'}`);
    if (name === 'CUSTOM_ALERT_MODAL') return dialog.onPressOkButton();
    if (name === 'OFFLINE_CLOCK') return dialog.onAnswer(agrees);
    if (name === 'CAMERA')
      return agrees ? dialog.onCompleted(takePhoto()) : dialog.onError(new Error('User has cancelled'));
    if (tap) tap.isOpen = dialog.content === Messages.clock_inout_unknown.defaultMessage;
    return agrees ? dialog.onPressLeftButton() : dialog.onPressRightButton();
  }

  function look() {
    for (const { date, time, status, image } of Object.values(
      selectors.getOfflineTimeSheetData(store.getState()),
    ).flat())
      stored.set(toServerTime(dayjs.tz(`${date} ${time}`, 'DD/MM/YYYY HH:mm:ss', image.timezone)), status);
  }

  const clock = (made: Tap, status: ClockStatus, note?: string) => {
    made.clock_type = status.clock_type || undefined;
    report(`  clocks: ${made.clock_type}`);
    const successCallback = () => {
      report('  accepted');
      made.isAccepted = true;
    };
    const request = { clock_type: made.clock_type, shift: shiftOf(status), note, successCallback };
    store.dispatch(actions.clockShiftRequest(request));
  };

  return {
    taps,
    stored,

    start() {
      const { configureStore, getShown, navigation, registerLoaded, setApiToken, watchShown } = phone.load();
      session = { setApiToken };
      for (const name of screens) registerLoaded(name, () => null);
      const answered = new Set(['SPINNER']);
      watchShown(() => {
        const { overlays, layouts } = getShown();
        const camera = [...layouts.values()].filter(({ name }) => name === 'CAMERA');
        for (const { id, name, props } of [...overlays, ...camera]) {
          if (answered.has(id)) continue;
          answered.add(id);
          void phone.soon(() => {
            answer(name, props as Dialog);
            if (name === 'CAMERA') navigation.dismissModal(id);
          });
        }
      });
      store = configureStore();
      store.subscribe(look);
      return store;
    },

    /** Taps the button of the home tab, and goes through the steps that follow. */
    tap(time: string) {
      const made: Tap = { time };
      tap = made;
      taps.push(made);
      const state = store.getState();
      const status = selectors.getClockInOutStatus(state);
      report(`taps: ${status?.clock_type}`);
      if (!selectors.getOfflineMode(state)) {
        const successCallback = ({ data = {} }: { readonly data?: ClockStatus }) => {
          if (data.clock_type === (status?.clock_type || 'clock_in')) clock(made, data);
        };
        return store.dispatch(actions.fetchClockedShiftStatusRequest({ successCallback }));
      }
      if (status?.clock_type !== 'clock_in' || chance(0.5))
        return store.dispatch(actions.doOfflineTimeSheet());
      if (chance(0.5)) return clock(made, status, 'a reason');
      made.clock_type = status.clock_type;
      const request = { clock_type: status.clock_type, shift: shiftOf(status) };
      store.dispatch(actions.doOfflineTimeSheet(request));
    },

    holdToken: (token: string) => void session.setApiToken(token),

    /** The app ends while the person is using it. */
    interrupt() {
      if (tap) tap.isOpen = true;
      tap = undefined;
    },
  };
}
