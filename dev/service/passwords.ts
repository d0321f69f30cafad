import type { Company } from './company';
import { createPart } from './company/part';

/** Those that have been changed, by e-mail address. At first, everybody has the same. */
export const passwordsOf = createPart(() => new Map<string, string>());

export const passwordOf = (company: Company, email: string) =>
  passwordsOf(company).get(email) ?? (email.endsWith('@example.com') ? 'Password1' : undefined);
