// Browsers fetch the sounds with this: the first one may announce that there is no network.
import '@/platform/device/sound';

export { followShift } from '../tracking/trackPositions';
/** All of this is loaded together: after an event has failed without a network, the rest must be there. */
export { runBackgroundTask } from './backgroundSync';
export * from './check';
export { askEarly } from './loadStatus';
export { changeOfflineMode } from './offlineMode';
export { doOfflineTimeSheetWorker } from './offlinePrompt';
export { remindOfShifts } from './reminders';
export { clockInOutShiftWorker } from './request';
export { showStoredEvents } from './shown';
export { fetchClockedShiftStatusWorker } from './status';
export { syncOfflineEvents } from './sync';
