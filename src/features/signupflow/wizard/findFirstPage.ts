import type { Shop } from '@/state';

const resumable = [
  'ONBOARDING_CREATE_DEPARTMENT',
  'ONBOARDING_CREATE_POSITION',
  'ONBOARDING_CREATE_EMPLOYEE',
  'ONBOARDING_CREATE_SHIFT',
];

/** Where an interrupted set-up goes on. The steps after the first one need branches. */
export function findFirstPage({ setup_steps = [] }: Shop, hasBranches: boolean) {
  const at = resumable.findIndex((code, index) => {
    const step = setup_steps[index + 1];
    return step?.code === code && step.is_done === 0;
  });
  return hasBranches && at >= 0 ? at + 4 : 1;
}
