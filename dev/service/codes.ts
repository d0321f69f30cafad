import type { Member } from './company';
import { Refusal } from './reply';
import type { Call } from './route';
import { signIns } from './signIns';

/** A code never changes here, so that nobody has to read a message for it. */
const RIGHT = ['12345', '123456'];
const EXPIRED = ['54321', '654321'];

/** In the caller's language: these are the refusals that a newcomer meets first. */
export const refuse = ({ isVietnamese }: Call, english: string, vietnamese: string) =>
  new Refusal(400, isVietnamese ? vietnamese : english);

export const isRightCode = (code: unknown) => RIGHT.includes(String(code));

/** Firebase's own proof can't be checked here, and is taken as it is. */
export function checkCode(call: Call) {
  const { otp, hoxly_otp = otp, firebase_token } = call.body;
  if (firebase_token || isRightCode(hoxly_otp)) return;
  if (EXPIRED.includes(String(hoxly_otp)))
    throw refuse(
      call,
      'This code has expired. Please ask for a new one.',
      'Mã xác thực đã hết hạn. Vui lòng yêu cầu mã mới.',
    );
  throw refuse(call, 'This code is not correct.', 'Mã xác thực không đúng.');
}

/** In name only. An address, and whoever asks again, gets a code of the service itself. */
export function sendCode({ body }: Call, member?: Member) {
  const isAgain = [body.stage, body.type].includes('resend-otp');
  const phone = isAgain || body.provider === 'email' ? undefined : member?.phone;
  const otp = phone === signIns.givenCode ? '12345' : undefined;
  return { otp_type: phone === signIns.firebase ? 'firebase' : 'hoxly_otp', otp };
}
