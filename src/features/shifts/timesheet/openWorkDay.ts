import { gotoRoute } from '@/services/navigation';
import type { Cell } from './rows';

/** Shows what somebody has worked in a shift. Leaders can also take them off it there. */
export function openWorkDay(cell: Cell, canDelete: boolean) {
  const shift = { ...cell, name: cell.shift_name ?? cell.name };
  gotoRoute('WORKDAY_DETAIL', { shift, isDeleteable: canDelete });
}
