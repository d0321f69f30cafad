import { call, delay } from 'typed-redux-saga';
import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/clock';
import { Messages as Common } from '@/messages/common';
import { openCamera } from '@/services/device/camera';
import { setCurrentLocation } from '@/services/device/position';
import { gotoRoute } from '@/services/navigation';
import { ask, askOnScreen, askWhether } from '@/services/notices/ask';
import { showFailure } from '@/services/notices/serviceAlerts';
import { findTexts } from '@/services/rest/restReply';
import type { ClockEvent } from './form';
import type { Tap } from './tap';
import { trace } from './trace';

interface Place {
  readonly latitude: number | string;
  readonly longitude: number | string;
}

export interface GpsData {
  /** Where the event would count, within a radius in metres. */
  readonly target_location?: Place & { readonly radius?: number | string };
  /** Where the user was, according to the service. */
  readonly user_location?: Place;
}

/** Why an event doesn't count, and what would make it count. */
export interface ClockRefusal {
  readonly error_code?: number | string;
  /** A text or a list of texts. */
  readonly message?: unknown;
  readonly list_type?: readonly string[];
  readonly gps_data?: GpsData;
  readonly is_image?: boolean | number;
  readonly is_qrcode?: boolean | number;
}

/** The code can be a number or a text. */
export const isRefusal = ({ error_code }: ClockRefusal) => !!error_code && String(error_code) !== '0';

type Remedy = 'photo' | 'code';

const OVERLAY_MS = 500;

/** The service sends a line break as a backslash and an "n". */
export const wordsOf = ({ message }: ClockRefusal, otherwise: MessageEntry = Messages.clock_refused) =>
  findTexts(message).join('\n').replaceAll('\\n', '\n') || getIntl().formatMessage(otherwise);

/** Whether a photo or a code would make the event count. */
const isRepairable = ({ is_image, is_qrcode }: ClockRefusal) => !!(is_image || is_qrcode);

/** Tells the user why the event doesn't count. Returns whether they want to do something about it. */
function* explain(refusal: ClockRefusal, tap: Tap) {
  const { formatMessage } = getIntl();
  const { list_type, gps_data: gpsData, is_image, is_qrcode } = refusal;
  const message = wordsOf(refusal);
  const title = formatMessage(Common.announcement);
  if (list_type?.includes('error_gps'))
    return yield* call(() =>
      tap.ask(longestMs =>
        ask<boolean>('GPS_FAILURE', { message, gpsData, isRepairable: isRepairable(refusal) }, longestMs),
      ),
    );
  if (is_image && is_qrcode) {
    yield* delay(OVERLAY_MS);
    return true;
  }
  if (isRepairable(refusal)) {
    const question = {
      title,
      content: message,
      leftButtonText: formatMessage(Common.agree),
      rightButtonText: formatMessage(Common.disagree),
    };
    return yield* call(() => tap.ask(longestMs => askWhether(question, longestMs)));
  }
  yield* call(showFailure, { title, content: message, isSingle: false });
}

function* choosePhotoOrQrCode(refusal: ClockRefusal, tap: Tap) {
  const { is_image, is_qrcode } = refusal;
  if (is_image && is_qrcode)
    return yield* call(() =>
      tap.ask(longestMs => ask<Remedy>('PHOTO_OR_CODE', { message: wordsOf(refusal) }, longestMs)),
    );
  return is_image ? 'photo' : 'code';
}

const takePhoto = (longestMs: number) =>
  openCamera({ useFrontCamera: true, longestMs }).catch(error => trace('photoFailed', String(error)));

function* takeClockPhoto(event: ClockEvent) {
  trace('photo');
  trace('camera');
  const photo = yield* call(() => event.tap.ask(takePhoto));
  if (!photo) return;
  trace('photoTaken');
  const name = `${event.type}_${event.listed?.id ?? Date.now() / 1000}.JPEG`;
  return { ...event, image: { path: photo.path, mime: photo.mime, name } };
}

const scanCode = (longestMs: number) =>
  askOnScreen<string>(onSuccess => gotoRoute('SCAN_QRCODE', { onSuccess }), longestMs);

function* scanClockQrCode(event: ClockEvent) {
  const qrcode = yield* call(() => event.tap.ask(scanCode));
  return qrcode ? { ...event, qrcode } : undefined;
}

/** Returns the event to send again, together with what was missing, or undefined if the user gives up. */
export function* handleClockRefusal(event: ClockEvent, refusal: ClockRefusal) {
  const { tap, onRetry } = event;
  if (!(yield* explain(refusal, tap))) {
    trace('photoDeclined');
    return;
  }
  if (!isRepairable(refusal)) {
    // They were told to move closer, and may have walked for minutes.
    setCurrentLocation();
    if (!onRetry) return event;
    onRetry();
    return;
  }
  const remedy = yield* choosePhotoOrQrCode(refusal, tap);
  if (remedy === 'photo') return yield* takeClockPhoto(event);
  if (remedy === 'code') return yield* scanClockQrCode(event);
}
