/*
 * Exchanges the code a user has entered for a session. The code goes to the login endpoint either
 * as typed or, for Firebase, as a token that Firebase gives for it; a good reply is handed on to
 * verifyFirebaseToken. Which of the two applies depends on the login type that phoneCode keeps
 * from the earlier request for the code. A wrong code leads to a dialog on the same screen, and a
 * refusal in the reply goes to tellLoginRefusal.
 */
import { Platform } from 'react-native';
import { call, put } from 'typed-redux-saga';
import { Messages } from '@/messages/auth';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { AuthType } from '@/services/constants';
import { gotoPhoneInput } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { explainFailure, isLost } from '@/services/notices/failures';
import { notify } from '@/services/reporting/crashReporter';
import { isTold, postRequest } from '@/services/rest/restClient';
import { explainAuthError } from '@/services/session/authErrors';
import { sessionFields } from '@/services/session/signInBody';
import { actions, type Taken } from '@/state';
import { behindSpinner } from '../behindSpinner';
import { prepareHome, verifyFirebaseToken } from '../session/enterSession';
import { tellLoginRefusal } from './loginRefusal';
import { confirmFirebaseCode, getLoginType, isCodeAwaited, isWrongCode } from './phoneCode';
import { showSignInAlert } from './signInAlert';

type Check = Taken<'ACTIVE_PHONE_CODE_REQUEST'>['payload'];

const isFirebase = () => getLoginType() === AuthType.AUTH_TYPE_FIREBASE;

async function logIn({ dialCode, phoneNumber, shop_username, code }: Check) {
  // Firebase checks its own code first, so a wrong one throws here and the login endpoint is not
  // called.
  const proof = isFirebase()
    ? { firebase_token: await confirmFirebaseCode(code) }
    : { otp: code, platform: Platform.OS };
  return postRequest('auth/login', {
    ...sessionFields(),
    ...proof,
    phone: phoneNumber,
    phone_code: dialCode,
    shop_username,
    login_type: getLoginType(),
  });
}

function* askAgain() {
  const { formatMessage } = getIntl();
  yield* put(
    actions.showModal({
      title: formatMessage(Messages.error_verification),
      content: formatMessage(Messages.wrong_verification_code),
      okButtonText: formatMessage(Common.agree),
    }),
  );
}

/** The screen for the code stays open below, so that the user can try again without a new code. */
function showFailure(error: unknown) {
  notify(error);
  if (isTold(error)) return;
  if (isLost(error)) return showBriefMessage(explainFailure(error));
  showSignInAlert({
    title: Common.verify_failed,
    content: explainAuthError(error) ?? explainFailure(error),
  });
}

/**
 * Returns the reply, or undefined after a failure that has been handled here; activatePhoneCode
 * stops on undefined.
 */
function* checkCode(check: Check) {
  try {
    return yield* behindSpinner(call(logIn, check));
  } catch (error) {
    if (isWrongCode(error)) yield* askAgain();
    else showFailure(error);
  }
}

export function* activatePhoneCode({ payload }: Taken<'ACTIVE_PHONE_CODE_REQUEST'>) {
  // Without a kept report there is no verification id to confirm the code against, so the user has
  // to start from the phone number.
  if (isFirebase() && !isCodeAwaited()) {
    showSignInAlert({ title: Messages.login_failed, content: '13' });
    return gotoPhoneInput({ type: 'replace' });
  }
  prepareHome();
  const reply = yield* checkCode(payload);
  if (!reply) return;
  // A reply without data counts as a wrong code. This has to be tested first, because the next
  // condition reads a field of data.
  if (!reply.data) yield* askAgain();
  else if (reply.data.error_login) tellLoginRefusal(reply.data);
  else verifyFirebaseToken({ payload: reply.data });
}
