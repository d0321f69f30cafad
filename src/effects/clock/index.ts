import '@/platform/device/sound';

/** All of this is loaded together: after an event has failed without a network, the rest must be there. */
export { runBackgroundTask } from './backgroundSync';
export * from './check';
export { askEarly } from './loadStatus';
export { changeOfflineMode } from './offlineMode';
export { doOfflineTimeSheetWorker } from './offlinePrompt';
export { syncOfflineEvents } from './offlineSync';
export { remindOfShifts } from './reminders';
export { clockInOutShiftWorker } from './request';
export { showStoredEvents } from './shownEvents';
export { fetchClockedShiftStatusWorker } from './status';
export { followShift } from './tracking';
