import type { Shop } from '@/state';
import type { Setup, WizardOption } from './setup';

const FIRST_RESUMABLE = 4;

const resumable = [
  'ONBOARDING_CREATE_DEPARTMENT',
  'ONBOARDING_CREATE_POSITION',
  'ONBOARDING_CREATE_EMPLOYEE',
  'ONBOARDING_CREATE_SHIFT',
];

/** The page whose rows the service has taken only in part, before the app was closed. */
function findUnfinished({ departments, positions, employees }: Setup) {
  const isChosen = ({ selected }: WizardOption) => selected;
  const lists = [
    departments.filter(isChosen),
    positions.filter(isChosen),
    employees.filter(({ name }) => name),
  ];
  return lists.findIndex(rows => rows.some(({ isMade }) => isMade) && rows.some(({ isMade }) => !isMade));
}

/** Where an interrupted set-up goes on. The steps after the first one need branches. */
export function findFirstPage({ setup_steps = [] }: Shop, hasBranches: boolean, typed?: Setup) {
  const open = resumable.findIndex((code, index) => {
    const step = setup_steps[index + 1];
    return step?.code === code && step.is_done === 0;
  });
  const unfinished = typed ? findUnfinished(typed) : -1;
  const at = unfinished < 0 ? open : Math.min(open, unfinished);
  return hasBranches && at >= 0 ? at + FIRST_RESUMABLE : 1;
}
