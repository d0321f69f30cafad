/*
 * Creates a password account, or changes its password after signing in with the former one, whose
 * idToken the update needs.
 */
import { callAccounts } from '@/services/session/identityToolkit';

export const createPassword = (email: string, password: string) =>
  callAccounts('signUp', { email, password });

export async function changePassword(email: string, former: string, password: string) {
  const { idToken } = await callAccounts('signInWithPassword', { email, password: former });
  return callAccounts('update', { idToken, password });
}
