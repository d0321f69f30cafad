import { useState } from 'react';
import type { Id } from '@/state';

type Codes = readonly string[];

/**
 * The shift whose staff shows: the chosen one in each week and branch that offers it, otherwise the first one.
 * Which shifts the strip shows holds for one branch.
 */
export function useShiftChoice(branch_id: Id, offered: Codes) {
  const [chosen, choose] = useState<string>();
  const [choice, setChoice] = useState<{ readonly branch_id: Id; readonly codes: Codes }>();
  const wanted = choice?.branch_id === branch_id ? choice.codes.filter(code => offered.includes(code)) : [];
  const shown = wanted.length ? wanted : offered;
  return {
    shown,
    isSelection: wanted.length > 0,
    current: shown.find(code => code === chosen) ?? shown[0],
    choose,
    show(codes: Codes) {
      setChoice({ branch_id, codes });
      choose(codes[0]);
    },
  };
}
