import { storage } from '@/platform/storage';
import { actions } from '@/state';
import { notify } from './reporting/crashReporter';
import { postRequest } from './rest/restClient';
import { getStore } from './store';

/** The service's codes for the steps of the get-started guide that are completed by a call. */
const steps = [
  'ADD_NEW_EMPLOYEE',
  'BROWSE_JOB_REQUEST',
  'COMPLETE_JOB',
  'CREATE_ASSGIN_JOB',
  'CREATE_SHIFTS',
  'CREATE_WORK_PROJECT',
  'SCHEDULE_DEMO',
] as const;
type Step = (typeof steps)[number];

interface Mark {
  readonly onboarding_code?: Step;
}

/** Leaves a mark for the screen on which the step is taken. */
export const startStep = (code: string) => storage.setItem(code, '1').catch(notify);

/** What the next user does must not count for this one. */
export const forgetSteps = () => Promise.all(steps.map(code => storage.removeItem(code)));

/**
 * Sends a call that may be a step of the guide; `send` adds the mark to its body. A step that was started from the
 * guide stays open until a call has succeeded. Afterwards its screen opens the home tabs, where the guide is.
 */
export async function sendStep<T>(code: Step, send: (mark: Mark) => Promise<T>) {
  const isStep = (await storage.getItem(code).catch(notify)) === '1';
  const reply = await send(isStep ? { onboarding_code: code } : {});
  if (isStep) {
    await storage.removeItem(code).catch(notify);
    getStore().dispatch(actions.getOnboardingStep());
  }
  return { reply, isStep };
}

/** For screens opened with `from_started_step`. What the user did counts even if this can't be told. */
export const endTutorialStep = (step: number) =>
  postRequest('shop/update-tutorial', { type: 'get-started', step }, { quiet: true }).catch(notify);
