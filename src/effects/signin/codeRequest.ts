/*
 * Gets a code on its way to a phone number and opens the screen where it is entered. The service
 * is asked first how to verify the number, and its answer leads to the list of workplaces, to
 * Firebase, or straight to that screen. Choosing a workplace dispatches the request anew, and a
 * failure of Firebase may call requestCode again, so one sign-in can pass through here more than
 * once. The login type is stored in phoneCode on the way, because the later check of the code
 * reads it.
 */
import { call } from 'typed-redux-saga';
import { Messages } from '@/messages/auth';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { phoneVerification } from '@/platform/signIn/phoneVerification';
import { AuthType } from '@/services/constants';
import { gotoRoute } from '@/services/navigation';
import { explainFailure } from '@/services/notices/failures';
import { notify } from '@/services/reporting/crashReporter';
import { type ApiResponse, getRequest, isTold, postRequest } from '@/services/rest/restClient';
import { getStore } from '@/services/store';
import { actions, type PreLoginShop, type SignInReply, type Taken } from '@/state';
import { behindSpinner } from '../behindSpinner';
import { chooseShop } from './chooseShop';
import { explainReport, type Phone, sendFirebaseCode, setLoginType, settleReport } from './phoneCode';
import { showSignInAlert } from './signInAlert';

const { AUTH_TYPE_FIREBASE, AUTH_TYPE_SMS } = AuthType;

type Request = Taken<'REGISTER_PHONE_CODE_REQUEST'>['payload'];

/** Asks how the service wants the number to be verified. */
async function validatePreLogin({ dialCode, phoneNumber, shop_username, type, forceSmsLogin }: Request) {
  const reply: ApiResponse<SignInReply | undefined> & Pick<SignInReply, 'login_type'> = await postRequest(
    'auth/validate-pre-login',
    {
      type,
      phone_code: dialCode,
      phone: phoneNumber,
      shop_username: shop_username || undefined,
      is_special_login: forceSmsLogin ? 100 : undefined,
      ignoreToken: true,
    },
    { quiet: true },
  );
  const { data, login_type } = reply;
  // Some replies have the type beside `data` instead of inside it.
  const found = data ?? (login_type === AUTH_TYPE_SMS ? { login_type } : {});
  // A reply without a type leaves the stored one as it was, and requestCode then ends in the
  // sign-in alert.
  if (found.login_type) setLoginType(found.login_type);
  return found;
}

/** Lets the user choose a workplace, then starts again with it. */
const openChooser = (request: Request, shops: readonly PreLoginShop[]) =>
  chooseShop(
    shops,
    ({ shop_username, username }) => {
      // With the workplace filled in, the second pass does not open the chooser, even if the reply
      // lists shops again. The store is used directly because this callback runs outside the saga.
      const chosen = { ...request, shop_username: shop_username ?? username };
      getStore().dispatch(actions.registerPhoneCodeRequest(chosen));
    },
    request,
  );

function* requestCode(request: Request): Generator {
  const found = yield* call(validatePreLogin, request);
  if (found.shops && !request.shop_username) return openChooser(request, found.shops);

  const { dialCode, phoneNumber, forceSmsLogin } = request;
  const { login_type, otp, shop_username } = found;
  const phone = { dialCode, phoneNumber, shop_username: shop_username ?? request.shop_username };
  // forceSmsLogin rules Firebase out: if the service still answers with Firebase, the next line
  // ends in an alert and no code is sent.
  if (login_type === AUTH_TYPE_FIREBASE && !forceSmsLogin) return yield* requestFirebaseCode(request, phone);
  if (login_type !== AUTH_TYPE_SMS) return showSignInAlert({ title: Messages.sign_in });
  gotoRoute('INPUT_VERIFICATION_CODE', { ...phone, login_type, code: otp });
}

/** If Firebase can't send a code, asks the service, once, to send one of its own. */
function* requestFirebaseCode({ noResendNextTime }: Request, phone: Phone): Generator {
  const { dialCode, phoneNumber } = phone;
  const report = yield* sendFirebaseCode(`+${dialCode}${phoneNumber}`);
  if (report.state === 'sent')
    return gotoRoute('INPUT_VERIFICATION_CODE', { ...phone, login_type: AUTH_TYPE_FIREBASE });
  if (report.state !== 'error') return yield* settleReport(report, phone);

  // noResendNextTime limits the fallback to one round. With dial code 84, a first error asks the
  // service again with the mark set to 1; if that request comes back to Firebase and fails too,
  // the user is told.
  const hasOwnCodes = dialCode === '84' || !phoneVerification.isAvailable();
  if (hasOwnCodes && !noResendNextTime)
    return yield* requestCode({ ...phone, type: 'resend-otp', noResendNextTime: 1 });
  const note = explainReport(report) ?? report.error?.nativeErrorMessage;
  notify(note);
  showSignInAlert({
    title: Common.verify_failed,
    content: getIntl().formatMessage(Messages.verification_error_content),
    note,
  });
}

export function* registerPhoneCode({ payload }: { readonly payload: Request }) {
  try {
    yield* behindSpinner(requestCode(payload));
  } catch (error) {
    notify(error);
    if (!isTold(error)) showSignInAlert({ title: Messages.sign_in, content: explainFailure(error) });
  }
}

export function* switchShop({ payload: { phone, phoneCode } }: Taken<'SWITCH_SHOP'>) {
  // No workplace is passed on, so the chooser opens if the reply lists shops.
  yield* registerPhoneCode({ payload: { dialCode: phoneCode, phoneNumber: phone, isSwitchShop: true } });
}

const fetchShops = (phone: string) =>
  getRequest('shop/list-shop-by-phone-number', { phone }, { quiet: true });

/** Finds the workplaces of a number before a code is asked for. */
export function* preRegisterPhoneCode({ payload }: Taken<'PRE_REGISTER_PHONE_CODE_REQUEST'>) {
  try {
    const { data } = yield* behindSpinner(call(fetchShops, payload.phoneNumber));
    // No item gives an alert and two or more open the chooser. A single one goes on at once under
    // its username, so the user has nothing to choose.
    const [first, ...others] = data?.items ?? [];
    if (!first) return showSignInAlert();
    if (others.length > 0) return openChooser(payload, [first, ...others]);
    yield* registerPhoneCode({ payload: { ...payload, shop_username: first.username } });
  } catch (error) {
    if (!isTold(error)) showSignInAlert({ content: explainFailure(error) });
  }
}
