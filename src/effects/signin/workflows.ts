import { later, type Workflows } from '../watch';

const codeCheck = () => import('./codeCheck');
const codeRequest = () => import('./codeRequest');
const companySignUp = () => import('./companySignUp');
const firebaseCode = () => import('./firebaseCode');

export const sessionWorkflows: Workflows = {
  REGISTER_PHONE_CODE_REQUEST: ['latest', later(codeRequest, 'registerPhoneCode')],
  PRE_REGISTER_PHONE_CODE_REQUEST: ['latest', later(codeRequest, 'preRegisterPhoneCode')],
  SWITCH_SHOP: ['latest', later(codeRequest, 'switchShop')],
  ACTIVE_PHONE_CODE_REQUEST: ['latest', later(codeCheck, 'activatePhoneCode')],
  FETCH_REQUEST_FIREBASE_OTP: ['latest', later(firebaseCode, 'fetchFirebaseCode')],
  VERIFY_FIREBASE_OTP: ['latest', later(firebaseCode, 'verifyFirebaseOtp')],
  VERIFY_FIREBASE_OTPV2: ['latest', later(firebaseCode, 'verifyFirebaseOtpV2')],
  REQUEST_SIGNUP: ['latest', later(companySignUp, 'requestSignUp')],
  GET_API_TOKEN: ['latest', later(companySignUp, 'getApiToken')],
};
