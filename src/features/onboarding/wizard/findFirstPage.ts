import type { Shop } from '@/state';

const BRANCHES_PAGE = 3;

const resumable = [
  'ONBOARDING_CREATE_DEPARTMENT',
  'ONBOARDING_CREATE_POSITION',
  'ONBOARDING_CREATE_EMPLOYEE',
  'ONBOARDING_CREATE_SHIFT',
];

/**
 * Where an interrupted set-up goes on. The steps after the first one need branches. The service takes a step for done
 * once it has a single row of it, so a page that was left on this device before comes first.
 */
export function findFirstPage({ setup_steps = [] }: Shop, hasBranches: boolean, left?: number) {
  const at = resumable.findIndex((code, index) => {
    const step = setup_steps[index + 1];
    return step?.code === code && step.is_done === 0;
  });
  const page = hasBranches && at >= 0 ? at + BRANCHES_PAGE + 1 : 1;
  return left ? Math.min(left, Math.max(page, BRANCHES_PAGE)) : page;
}

/** Nobody gets back to a page whose rows have been sent. */
export const lockedBefore = (page: number) => (page > BRANCHES_PAGE ? page : 1);
