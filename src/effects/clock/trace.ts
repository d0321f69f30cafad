import type { Properties } from '@/platform/reporting/analytics.types';
import { eventTrack } from '@/services/reporting/analytics';
import { logFile } from '@/services/reporting/log';

/** The line in the log and the analytics event for each step, which help to find out what went wrong. */
const steps = {
  start: ['#################### Starting to Clock-in/out ####################', 'START_CLOCK_IN/OUT'],
  reload: ['fetchClockedShiftStatusRequest', 'FETCH_CLOCKED_SHIFT_STATUS'],

  clockOut: ['Starting to Clock-out', 'START_CLOCK_OUT'],
  currentShift: ['currentShift:', 'CURRENT_SHIFT'],
  clockOutPrompt: ['Show modal confirm continue clock-out', 'SHOW_MODAL_CONFIRM_CONTINUE_CLOCKOUT'],
  clockOutPromptCancelled: ['User cancel confirm continue clock-out', 'USER_CANCEL_CONTINUE_CLOCKOUT'],
  clockOutPromptConfirmed: ['User confirmed continue to clock-out', 'USER_CONTINUE_CLOCKOUT'],
  clockOutWithoutPrompt: ['Continue to clock-out', 'CONTINUE_CLOCKOUT'],

  clockInStart: ['Starting to Clock-in:', 'STARTING_CLOCKIN'],
  clockIn: ['Starting to Clock-in'],
  chooser: ['Show modal select shifts', 'SHOW_MODAL_SELECT_SHIFTS'],
  chooserCancelled: ['User canceled select shifts', 'USER_CANCEL_SELECT_SHIFTS'],
  shiftChosen: ['User selected shift to clock-in:', 'USER_SELECT_SHIFT'],
  clockInPrompt: ['Show confirm modal to clock-in', 'SHOW_MODAL_CONFIRM_CLOCKIN'],
  clockInPromptCancelled: ['User cancel confirm continue clock-in', 'USER_CANCEL_CONFIRM_CLOCKIN'],
  clockInPromptConfirmed: ['User confirmed continue to clock-in', 'USER_CONFIRM_CLOCKIN'],
  personalChooserCancelled: ['User canceled select shifts', 'USER_CANCEL_SELECT_SHIFT'],

  request: ['clockInOutShift'],
  clockType: ['clock_type ', 'CLOCK_IN_OUT_SHIFT'],
  response: ['response ', 'CLOCK_IN_OUT_SHIFT_RESPONSE'],
  statusStored: ['fetchClockedShiftStatusSuccess'],
  success: ['clockShiftSuccess', 'CLOCK_IN_OUT_SHIFT_SUCCESS'],
  failed: ['error ', 'CLOCK_IN_OUT_SHIFT_FAILED'],
  review: ['requestStoreReview', 'REQUEST_INAPP_REVIEW'],

  photoDeclined: ['user cancel to take photo', 'USER_CANCEL_TAKE_PHOTO'],
  photo: ['++takePhotoToInOut++', 'TAKE_PHOTO_INOUT'],
  camera: ['openCamera', 'OPEN_CAMERA'],
  photoFailed: ['image failed: ', 'TAKE_PHOTO_FAILED'],
  photoTaken: ['image taken', 'PHOTO_TAKEN'],

  offlineDeclined: ['user cancel to do offline time sheet'],
  offline: ['++executeOfflineTimeSheet++'],
  offlineStored: ['++executeOfflineTimeSheet--success++ '],
  offlineFailed: ['++executeOfflineTimeSheet--error++'],
  backgroundSync: ['++backgroundSyncOffline++'],
} as const satisfies Record<string, readonly [line: string, event?: string]>;

/** The detail is added to the line: a text as it is, everything else as JSON. */
export function trace(step: keyof typeof steps, detail: unknown = '', properties?: Properties) {
  const [line, event]: readonly [string, string?] = steps[step];
  void logFile(line + (typeof detail === 'string' ? detail : JSON.stringify(detail)));
  if (event) eventTrack(`CLOCK_EVT_${event}`, properties);
}

/** Analytics need no names, positions, networks, photos and reasons. */
const told = ['id', 'clock_type', 'time', 'shift', 'start_time', 'end_time', 'clock_in_out_requirements'];

/** These fields of a record as JSON, because analytics events can't contain objects. */
export const partsOf = <T extends object>(record: T, ...names: readonly (keyof T & string)[]): Properties =>
  Object.fromEntries(names.map(name => [name, JSON.stringify(record[name], told) ?? '']));
