import { takeLatest } from 'typed-redux-saga';
import { later, type Workflows } from '../watch';

const codeCheck = () => import('./codeCheck');
const codeRequest = () => import('./codeRequest');
const companySignUp = () => import('./companySignUp');
const firebaseCode = () => import('./firebaseCode');

export const sessionWorkflows: Workflows = {
  REGISTER_PHONE_CODE_REQUEST: [takeLatest, later(codeRequest, 'registerPhoneCode')],
  PRE_REGISTER_PHONE_CODE_REQUEST: [takeLatest, later(codeRequest, 'preRegisterPhoneCode')],
  SWITCH_SHOP: [takeLatest, later(codeRequest, 'switchShop')],
  ACTIVE_PHONE_CODE_REQUEST: [takeLatest, later(codeCheck, 'activatePhoneCode')],
  FETCH_REQUEST_FIREBASE_OTP: [takeLatest, later(firebaseCode, 'fetchFirebaseCode')],
  VERIFY_FIREBASE_OTP: [takeLatest, later(firebaseCode, 'verifyFirebaseOtp')],
  VERIFY_FIREBASE_OTPV2: [takeLatest, later(firebaseCode, 'verifyFirebaseOtpV2')],
  REQUEST_SIGNUP: [takeLatest, later(companySignUp, 'requestSignUp')],
  GET_API_TOKEN: [takeLatest, later(companySignUp, 'getApiToken')],
};
