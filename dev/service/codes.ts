import type { Member } from './company';
import { Refusal } from './reply';
import type { Call } from './route';
import { signIns } from './signIns';

/** The codes never change, so that nobody has to receive a message. */
const RIGHT = ['12345', '123456'];
const EXPIRED = ['54321', '654321'];

export const isRightCode = (code: unknown) => RIGHT.includes(String(code));

/** A token from Firebase can't be checked here, so every one is accepted. */
export function checkCode({ body }: Call) {
  const { otp, hoxly_otp = otp, firebase_token } = body;
  if (firebase_token || isRightCode(hoxly_otp)) return;
  if (EXPIRED.includes(String(hoxly_otp)))
    throw new Refusal(400, 'Mã xác thực đã hết hạn. Vui lòng yêu cầu mã mới.');
  throw new Refusal(400, 'Mã xác thực không đúng.');
}

/** Only pretends to send a code. For e-mail addresses and repeated requests, it never comes from Firebase. */
export function sendCode({ body }: Call, member?: Member) {
  const isAgain = [body.stage, body.type].includes('resend-otp');
  const phone = isAgain || body.provider === 'email' ? undefined : member?.phone;
  const otp = phone === signIns.givenCode ? '12345' : undefined;
  return { otp_type: phone === signIns.firebase ? 'firebase' : 'hoxly_otp', otp };
}
