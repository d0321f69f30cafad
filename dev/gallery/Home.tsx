/*
 * Draws the clock panel once for each entry in a table of named situations. An entry holds a
 * status and a few flags, and flags left out count as false. Each panel sits in one of two Redux
 * stores that differ in offline mode, since that is not passed as a prop. Its callbacks show a
 * brief message instead of clocking or reloading.
 */
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { ClockPanel } from '@/features/clock/home/ClockPanel';
import { showBriefMessage } from '@/services/notices';
import { actions, type ClockStatus, rootReducer } from '@/state';
import { Section, Specimen } from './Section';

/**
 * Shared by the panels that are not offline, so a change one of them makes to the store reaches
 * the others.
 */
const store = createStore(rootReducer);
const offline = createStore(rootReducer);
// Dispatched while the module loads, so the first render already finds this store offline.
offline.dispatch(actions.changeOfflineModeReducer(true));

const today = '2026-11-25';
const shift = { id: 1, name: 'Ca sáng', start_time: `${today} 07:00:00`, end_time: `${today} 12:00:00` };
/**
 * Crosses midnight: it starts at 22:00 on the 24th and ends at 06:00 on the 25th. The long name
 * tests how the text fits.
 */
const night = {
  id: 2,
  name: 'Ca hành chính văn phòng Khối Vận hành và Chăm sóc khách hàng',
  start_time: '2026-11-24 22:00:00',
  end_time: `${today} 06:00:00`,
};
/**
 * Clocked in at 06:58, two minutes before the shift starts at 07:00.
 */
const open: ClockStatus = {
  clock_type: 'clock_out',
  current_employee_shift: { ...shift, checkin_time: `${today} 06:58:00` },
};

/**
 * A missing status means nothing has been read: with isLoading it is the first start, without it a
 * failed read.
 */
interface State {
  readonly status?: ClockStatus;
  readonly isLoading?: boolean;
  readonly isOutdated?: boolean;
  readonly isOffline?: boolean;
}

const states: Readonly<Record<string, State>> = {
  'Before a shift': { status: { clock_type: 'clock_in', employee_shifts: [{ shift }] } },
  'Several shifts': { status: { clock_type: 'clock_in', employee_shifts: [{ shift }, { shift: night }] } },
  'No shift': { status: { clock_type: 'clock_in' } },
  'At work': { status: open },
  'At work since yesterday': { status: { clock_type: 'clock_out', current_employee_shift: night } },
  'At work without a shift': {
    status: { clock_type: 'clock_out', current_employee_shift: { id: 'on_call', name: 'Ca cá nhân' } },
  },
  'Being read again': { status: open, isLoading: true },
  'Could not be read again': { status: open, isOutdated: true },
  'No connection': { status: open, isOffline: true },
  'First start': { isLoading: true },
  'Could not be read': {},
};

/**
 * Returns a handler, so the message appears on the press and not during rendering.
 */
const tell = (what: string) => () => showBriefMessage(what);

export const Home = () => (
  <Section title="Home">
    {Object.entries(states).map(([title, { isLoading = false, isOutdated = false, isOffline, status }]) => (
      <Specimen key={title} title={title}>
        <Provider store={isOffline ? offline : store}>
          <ClockPanel
            status={status}
            isLoading={isLoading}
            isOutdated={isOutdated}
            reload={tell('reload')}
            clock={tell('clock')}
          />
        </Provider>
      </Specimen>
    ))}
  </Section>
);
