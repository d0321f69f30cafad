/*
 * Proves a phone number through Firebase for screens that ask for it: one saga has the code sent,
 * two others check what was entered. The report on the sent code is kept in phoneCode, so sending
 * must come before checking, and a new send drops the old report. Both checks go through
 * proveNumber, which turns the code into a token. One then exchanges that token for a session at
 * the service, the other gives it to the caller's callback.
 */
import { call, put } from 'typed-redux-saga';
import { Messages } from '@/messages/auth';
import { getIntl } from '@/messages/catalogue';
import type { PhoneReport } from '@/platform/signIn/phoneVerification.types';
import { AuthType } from '@/services/constants';
import { gotoRoute } from '@/services/navigation';
import { announce } from '@/services/notices/announce';
import { tellFailure } from '@/services/notices/failures';
import { eventTrack } from '@/services/reporting/analytics';
import { unAuthPostRequest } from '@/services/rest/restClient';
import { explainAuthError } from '@/services/session/authErrors';
import { utm_source } from '@/services/session/signInBody';
import { toNationalNumber } from '@/services/words/phoneNumber';
import { actions, type Taken } from '@/state';
import { behindSpinner } from '../behindSpinner';
import { enterNew } from '../session/enterSession';
import {
  confirmFirebaseCode,
  explainReport,
  isCodeAwaited,
  isWrongCode,
  sendFirebaseCode,
  setLoginType,
  settleReport,
} from './phoneCode';

type Request = Taken<'FETCH_REQUEST_FIREBASE_OTP'>['payload'];

function openCodeModal({ beforeGoToRouteAction, otpParams, isVerifyV2, handleCompleteVerify }: Request) {
  beforeGoToRouteAction?.();
  gotoRoute('INPUT_OTP_MODAL', { ...otpParams, isVerifyV2, handleCompleteVerify });
}

/**
 * The first explanation that applies wins: too many requests, a reason known to explainReport,
 * Firebase's own message, then a general text. The last two also get the error code as a note, so
 * 'auth/unknown' with the message 'Odd' is announced as 'Odd' with that code beside it.
 */
function tellNotSent(report: PhoneReport) {
  const { formatMessage } = getIntl();
  const { code, nativeErrorMessage } = report.error ?? {};
  if (code === 'auth/too-many-requests') return announce(formatMessage(Messages.too_many_requests));
  const reason = explainReport(report);
  if (reason) return announce(reason);
  const note = code && `${formatMessage(Messages.error_code)}: ${code}`;
  announce(nativeErrorMessage || formatMessage(Messages.verification_error_content), note);
}

/**
 * For screens that have their own field for the code, and for those that need the modal. A caller may show
 * the spinner: it is hidden here.
 */
export function* fetchFirebaseCode({ payload }: Taken<'FETCH_REQUEST_FIREBASE_OTP'>) {
  const { dialCode, phoneNumber, stage, isNewSignIn, callbackFail, callbackVerified } = payload;
  setLoginType(AuthType.AUTH_TYPE_FIREBASE);
  let report: PhoneReport;
  try {
    report = yield* sendFirebaseCode(`+${dialCode}${toNationalNumber(phoneNumber, dialCode)}`);
  } finally {
    // Runs even if sending throws, and before a modal or callback can follow.
    yield* put(actions.hideSpinner());
  }
  // A 'sent' report that needs no modal falls through to settleReport, which does nothing for that
  // state. A 'verified' one gets there only without callbackVerified, and then starts the login.
  if (report.state === 'sent' && stage !== 'resend-otp' && !isNewSignIn) openCodeModal(payload);
  else if (report.state === 'verified' && callbackVerified) callbackVerified();
  else if (report.state !== 'error') yield* settleReport(report, payload);
  else if (callbackFail) callbackFail();
  else tellNotSent(report);
}

/**
 * Checks the entered code with Firebase, and passes the token that proves the phone number on to `next`.
 * Returns what `next` resolves to, or undefined if something failed.
 */
function* proveNumber<R>(otp: string, next: (firebase_token: string) => Promise<R>) {
  const { formatMessage } = getIntl();
  if (!isCodeAwaited()) return announce(formatMessage(Messages.verification_failed));
  try {
    // Both steps share one call, so the spinner covers them together and an error from `next` is
    // caught below like one from Firebase.
    return yield* behindSpinner(call(async () => next(await confirmFirebaseCode(otp))));
  } catch (error) {
    const reason = isWrongCode(error)
      ? formatMessage(Messages.invalid_verification_code)
      : explainAuthError(error);
    if (reason) announce(reason);
    else tellFailure(error);
  }
}

const enterByPhone = (mode: 'signup' | 'signin', body: object) =>
  unAuthPostRequest(`auth/${mode}/phone`, body);

export function* verifyFirebaseOtp({ payload }: Taken<'VERIFY_FIREBASE_OTP'>) {
  const { otp, mode = 'signin', params } = payload;
  const isNew = mode === 'signup';
  // For a sign-in, isNew is false and spreading false adds nothing, so utm_source goes out with a
  // sign-up only.
  const reply = yield* proveNumber(otp, firebase_token =>
    enterByPhone(mode, { ...params, firebase_token, otp, ...(isNew && { utm_source }) }),
  );
  if (!reply) return;
  const token = reply.data?.api_token ?? reply.data?.token;
  if (!token) return announce(getIntl().formatMessage(Messages.signup_an_error_occured));
  if (isNew) eventTrack('Event SignUp Success');
  enterNew(token, reply.data?.refresh_token);
}

export function* verifyFirebaseOtpV2({ payload: { otp, callback } }: Taken<'VERIFY_FIREBASE_OTPV2'>) {
  // Returning the proof unchanged makes proveNumber yield the bare token. After a failure it is
  // undefined and the callback is not called.
  const token = yield* proveNumber(otp, async proof => proof);
  if (token) callback(token);
}
