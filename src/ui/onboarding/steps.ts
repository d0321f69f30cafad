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
import { type Way, wayTo } from '@/services/navigation';
import type { OnboardingStep } from '@/state';

interface Look {
  readonly Icon: ComponentType<DrawingProps>;
  /** The screen on which the step is done. */
  readonly way?: Way;
  /** The screen that shows the result afterwards. */
  readonly list?: Way;
}

const task = (Icon: Look['Icon']): Look => ({ Icon, way: wayTo('WORK_TASK') });

/** By the service's codes for the steps. */
const looks: Readonly<Record<string, Look | undefined>> = {
  ADD_NEW_EMPLOYEE: {
    Icon: IconStepAddEmployee,
    way: wayTo('ADD_EMPLOYEE'),
    list: wayTo('TAB_EMPLOYEES', { backButton: true }),
  },
  CREATE_SHIFTS: { Icon: IconStepCreateShifts, way: wayTo('ADD_SHIFT'), list: wayTo('TAB_LIST_SHIFT') },
  BROWSE_JOB_REQUEST: { Icon: IconStepBrowseRequests, way: wayTo('REQUEST_LIST') },
  SCHEDULE_DEMO: { Icon: IconStepScheduleDemo, way: wayTo('BOOK_A_CONSULTATION') },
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
  readonly target?: Way;
}

/** The completed steps, and those that can be done in this version. */
export const toRows = (steps: readonly OnboardingStep[]): readonly ChecklistRow[] =>
  steps.flatMap(({ code, title, is_done }) => {
    const { Icon, way, list }: Look = looks[code] ?? { Icon: IconStepBrowseRequests };
    const isDone = Boolean(is_done);
    const target = isDone ? list : way;
    const isMissing = target && !isRegistered(target.screen);
    if (isMissing && !isDone) return [];
    return {
      code,
      title: String(title ?? ''),
      isDone,
      Icon: isDone ? IconStepDone : Icon,
      target: isMissing ? undefined : target,
    };
  });
