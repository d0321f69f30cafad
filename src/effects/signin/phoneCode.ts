import { buffers, eventChannel } from 'redux-saga';
import { put, take } from 'typed-redux-saga';
import { Messages as Account } from '@/messages/account';
import { Messages } from '@/messages/auth';
import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { phoneVerification } from '@/platform/signIn/phoneVerification';
import type { PhoneReport } from '@/platform/signIn/phoneVerification.types';
import { getAuthErrorCode } from '@/services/session/authErrors';
import { actions, type Taken } from '@/state';
import { showSignInAlert } from './signInAlert';

/** Who sends the codes for the current sign-in: Firebase or the service. */
let loginType = '';
/** Firebase's report on the code that it has sent, needed to check what the user enters. */
let phoneAuthSnapshot: PhoneReport | undefined;

export const getLoginType = () => loginType;
export const setLoginType = (type: string) => {
  loginType = type;
};
export const isCodeAwaited = () => phoneAuthSnapshot !== undefined;

const failed = (nativeErrorMessage?: string): PhoneReport => ({
  state: 'error',
  verificationId: '',
  error: { nativeErrorMessage },
});

/** Asks Firebase to send a code, and returns its first report. Later reports are ignored. */
export function* sendFirebaseCode(phoneNumber: string) {
  phoneAuthSnapshot = undefined;
  if (!phoneVerification.isAvailable()) return failed();
  // Kept, because nobody waits yet for what is reported at once.
  const reports = eventChannel<PhoneReport>(emit => {
    try {
      return phoneVerification.verify(phoneNumber, emit);
    } catch (error) {
      emit(failed(String(error)));
      return () => {};
    }
  }, buffers.expanding(1));
  try {
    const report = yield* take(reports);
    if (report.state === 'sent' || report.state === 'verified') phoneAuthSnapshot = report;
    return report;
  } finally {
    reports.close();
  }
}

/**
 * Resolves to the token that proves the phone number. If the phone has read the code by itself, that one is
 * used instead of the typed one.
 */
export function confirmFirebaseCode(typed = '') {
  const { verificationId = '', code } = phoneAuthSnapshot ?? {};
  return phoneVerification.confirm(verificationId, code || typed);
}

export const isWrongCode = (error: unknown) => getAuthErrorCode(error) === 'auth/invalid-verification-code';

export type Phone = Pick<
  Taken<'ACTIVE_PHONE_CODE_REQUEST'>['payload'],
  'dialCode' | 'phoneNumber' | 'shop_username'
>;

/** Handles reports that need no code: the phone has verified the number by itself, or has timed out. */
export function* settleReport({ state }: PhoneReport, { dialCode, phoneNumber, shop_username }: Phone) {
  if (state === 'verified')
    yield* put(actions.activePhoneCodeResquest({ dialCode, phoneNumber, shop_username }));
  if (state === 'timeout')
    showSignInAlert({
      title: Common.verify_failed,
      content: `${getIntl().formatMessage(Messages.verification_error_content)} (timeout)`,
    });
}

const reasons: Readonly<Record<string, MessageEntry>> = {
  ERROR_INVALID_PHONE_NUMBER: Account.is_not_phone_number,
  ERROR_APP_NOT_AUTHORIZED: Common.you_not_have_permission_for_this_action,
};

/** Our own explanation of why no code was sent, if there is one. */
export function explainReport({ error }: PhoneReport) {
  const reason = reasons[error?.nativeErrorCode ?? ''];
  return reason && getIntl().formatMessage(reason);
}
