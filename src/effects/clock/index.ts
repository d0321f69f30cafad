/** One chunk: a clock that fails for want of a network must find the rest of its road already there. */
export { runBackgroundTask } from './backgroundSync';
export * from './check';
export { queryOfflineEvents } from './offlineEvents';
export { changeOfflineMode } from './offlineMode';
export { doOfflineTimeSheetWorker } from './offlinePrompt';
export { syncOfflineEvents } from './offlineSync';
export { remindOfShifts } from './reminders';
export { clockInOutShiftWorker } from './request';
export { fetchClockedShiftStatusWorker, getTrackingSettings } from './status';
