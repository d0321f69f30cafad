/*
 * The shape of contacts that the implementations for phones and browsers share, along with the
 * permission.
 */
import type { Permission } from '../permissions/types';

export interface DeviceContact {
  readonly id: string;
  readonly name: string;
  readonly phones: readonly string[];
  readonly emails: readonly string[];
}

export interface Contacts {
  readonly permission: Permission;
  /** In the phone's own order. */
  list(): Promise<readonly DeviceContact[]>;
}
