import { phoneVerification } from '@/platform/signIn/phoneVerification';
import type { PhoneReport } from '@/platform/signIn/phoneVerification.types';

const failures: Readonly<Record<string, string>> = {
  '654321': 'auth/session-expired',
  '999999': 'auth/odd',
};

/**
 * Makes Firebase answer each request for a code with the next of these reports. 123456 is the correct code,
 * 654321 has expired, and 999999 fails for a reason that only Firebase knows. Returns the phone numbers for which
 * codes have been requested.
 */
export function useFirebase(...reports: readonly Partial<PhoneReport>[]) {
  const numbers: string[] = [];
  const left = [...reports];
  jest.spyOn(phoneVerification, 'isAvailable').mockReturnValue(true);
  jest.spyOn(phoneVerification, 'verify').mockImplementation((number, listener) => {
    numbers.push(number);
    const report = left.shift();
    if (report) setTimeout(() => listener({ state: 'error', verificationId: 'v1', ...report }));
    return () => {};
  });
  jest.spyOn(phoneVerification, 'confirm').mockImplementation(async (_, code) => {
    if (code === '123456') return 'proof';
    const reason = failures[code] ?? 'auth/invalid-verification-code';
    throw Object.assign(new Error(`[${reason}] Odd`), { code: reason });
  });
  return numbers;
}
