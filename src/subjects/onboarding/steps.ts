/*
 * Turns the steps in the state into rows that a checklist can draw and press. A table keyed by
 * step code supplies the icon and up to two screens, and toRows picks between them by whether the
 * step is done. Titles come from the step itself.
 */
import type { ComponentType } from 'react';
import type { DrawingProps } from '@/icons/drawing';
import {
  IconStepAddEmployee,
  IconStepAssignTask,
  IconStepBrowseRequests,
  IconStepCompleteTask,
  IconStepCreateProject,
  IconStepCreateShifts,
  IconStepDone,
  IconStepGoal,
  IconStepOkr,
  IconStepResults,
  IconStepScheduleDemo,
} from '@/icons/onboardingSteps';
import { gotoRoute } from '@/services/navigation';
import type { OnboardingStep } from '@/state';

interface Look {
  readonly Icon: ComponentType<DrawingProps>;
  /** Opens the screen on which the step is done. */
  readonly start?: () => void;
  /** Opens the screen that shows the result afterwards. */
  readonly showResult?: () => void;
}

/**
 * Steps that all start on the task screen and differ only by icon. They have no showResult, so
 * once done they open nothing.
 */
const task = (Icon: Look['Icon']): Look => ({ Icon, start: () => gotoRoute('WORK_TASK') });

/** By the service's codes for the steps. */
const looks: Readonly<Record<string, Look | undefined>> = {
  ADD_NEW_EMPLOYEE: {
    Icon: IconStepAddEmployee,
    start: () => gotoRoute('ADD_EMPLOYEE'),
    showResult: () => gotoRoute('TAB_EMPLOYEES', { backButton: true }),
  },
  CREATE_SHIFTS: {
    Icon: IconStepCreateShifts,
    start: () => gotoRoute('ADD_SHIFT'),
    showResult: () => gotoRoute('TAB_LIST_SHIFT'),
  },
  BROWSE_JOB_REQUEST: { Icon: IconStepBrowseRequests, start: () => gotoRoute('REQUEST_LIST') },
  SCHEDULE_DEMO: { Icon: IconStepScheduleDemo, start: () => gotoRoute('BOOK_A_CONSULTATION') },
  CREATE_WORK_PROJECT: task(IconStepCreateProject),
  CREATE_ASSGIN_JOB: task(IconStepAssignTask),
  COMPLETE_JOB: task(IconStepCompleteTask),
  GENERATE_OKR_BSC: task(IconStepOkr),
  CREATE_GOAL: task(IconStepGoal),
  GENERATE_UPDATE_RESULT: task(IconStepResults),
};

export interface ChecklistRow {
  readonly code: string;
  readonly title: string;
  readonly isDone: boolean;
  readonly Icon: Look['Icon'];
  /**
   * Left out if there is nowhere to go; the row then has no chevron.
   */
  readonly open?: () => void;
}

/**
 * CREATE_SHIFTS opens ADD_SHIFT while is_done is 0, and TAB_LIST_SHIFT with the done icon once it
 * is 1. Order and number of the steps are kept.
 */
export const toRows = (steps: readonly OnboardingStep[]): readonly ChecklistRow[] =>
  steps.map(({ code, title, is_done }) => {
    const { Icon, start, showResult }: Look = looks[code] ?? { Icon: IconStepBrowseRequests };
    const isDone = Boolean(is_done);
    return {
      code,
      title: String(title ?? ''),
      isDone,
      Icon: isDone ? IconStepDone : Icon,
      open: isDone ? showResult : start,
    };
  });
