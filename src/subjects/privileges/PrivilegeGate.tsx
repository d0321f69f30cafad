import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { selectors } from '@/state';

interface Props {
  readonly privilegeKey: string;
  readonly children: ReactNode;
}

/** Shows what only users with this privilege may see. */
export const PrivilegeGate = ({ privilegeKey, children }: Props) =>
  useSelector(selectors.getPrivilege)?.keys?.[privilegeKey] ? children : null;
