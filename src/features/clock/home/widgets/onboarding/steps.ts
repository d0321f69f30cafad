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
import { isRegistered } from '@/platform/navigation';
import type { ScreenId } from '@/services/navigation/screenIds';
import type { OnboardingStep } from '@/state';

interface Look {
  readonly Icon: ComponentType<DrawingProps>;
  /** The screen on which the step is done. */
  readonly screen?: ScreenId;
  /** The screen that shows the result afterwards. */
  readonly list?: ScreenId;
}

const task = (Icon: Look['Icon']): Look => ({ Icon, screen: 'WORK_TASK' });

/** By the service's codes for the steps. */
const looks: Readonly<Record<string, Look | undefined>> = {
  ADD_NEW_EMPLOYEE: { Icon: IconStepAddEmployee, screen: 'ADD_EMPLOYEE', list: 'TAB_EMPLOYEES' },
  CREATE_SHIFTS: { Icon: IconStepCreateShifts, screen: 'ADD_SHIFT', list: 'TAB_LIST_SHIFT' },
  BROWSE_JOB_REQUEST: { Icon: IconStepBrowseRequests, screen: 'REQUEST_LIST' },
  SCHEDULE_DEMO: { Icon: IconStepScheduleDemo, screen: 'BOOK_A_CONSULTATION' },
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
  readonly target?: ScreenId;
}

/** The completed steps, and those that can be done in this version. */
export const toRows = (steps: readonly OnboardingStep[]): readonly ChecklistRow[] =>
  steps.flatMap(({ code, title, is_done }) => {
    const { Icon, screen, list }: Look = looks[code] ?? { Icon: IconStepDone };
    const isDone = Boolean(is_done);
    const target = isDone ? list : screen;
    const isMissing = target && !isRegistered(target);
    if (isMissing && !isDone) return [];
    return {
      code,
      title: String(title ?? ''),
      isDone,
      Icon: isDone ? IconStepDone : Icon,
      target: isMissing ? undefined : target,
    };
  });
