import { useState } from 'react';
import type { Id } from '@/state';

type Codes = readonly string[];

/**
 * The shift whose staff shows: at first the first one, which then stays in other weeks and branches. Which shifts
 * the strip shows holds for one branch.
 */
export function useShiftChoice(branch_id: Id, first?: string) {
  const [current, choose] = useState(first);
  const [shown, setShown] = useState<{ readonly branch_id: Id; readonly codes: Codes }>();
  if (!current && first) choose(first);
  return {
    current,
    choose,
    shown: shown?.branch_id === branch_id ? shown.codes : undefined,
    show: (codes: Codes) => setShown({ branch_id, codes }),
  };
}
