import type { Id } from '@/state';

/** How well the account is protected. */
export interface Security {
  /** From 0 to 100. */
  readonly score: number;
  readonly security_level?: string;
  /** What would raise the score, as the service words it. */
  readonly item_to_optimize?: string;
  /** What the account already has: "email", "phone", "password". */
  readonly items?: readonly string[];
}

/** A phone or a browser on which the account is signed in. */
export interface LoginDevice {
  readonly id: Id;
  /** "mobile" or "web". */
  readonly type?: string;
  readonly name?: string;
  readonly os?: string;
  /** A wall-clock time, "YYYY-MM-DD HH:mm:ss". */
  readonly last_login?: string;
  readonly is_current?: number;
  /** 1 if it may be logged out from here. */
  readonly is_deletable?: number;
}

export const hasBothContacts = (items: readonly string[]) =>
  items.includes('email') && items.includes('phone');
