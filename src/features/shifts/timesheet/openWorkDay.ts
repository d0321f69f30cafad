import { gotoRoute } from '@/services/navigation';
import type { Cell } from './rows';

/** Shows what somebody has worked in a shift. Leaders can also take them off it there. */
export function openWorkDay(cell: Cell, employee: string | undefined, canDelete: boolean) {
  const shift = { ...cell, name: cell.shift_name };
  gotoRoute('WORKDAY_DETAIL', { shift, employee, isDeleteable: canDelete });
}
