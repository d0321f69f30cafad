import type { Company } from './company';
import { createSharedPart } from './company/part';

const NEVER_SET = 'user18@example.com';

/** Those that have been changed, by e-mail address. At first, almost everybody has the same. */
export const passwordsOf = createSharedPart(() => new Map<string, string>());

export const passwordOf = (company: Company, email: string) =>
  passwordsOf(company).get(email) ??
  (email.endsWith('@example.com') && email !== NEVER_SET ? 'Password1' : undefined);
