import { HttpError } from './reply';
import type { MemberCall } from './route';

/** The workplace of whoever makes the call. */
export function shopOf({ company, member }: MemberCall) {
  const shop = company.shops.find(({ id }) => id === member.shop_id);
  if (!shop) throw new HttpError(404);
  return shop;
}

/** Ticks off the step of the get-started guide that a call belongs to. */
export function completeStep(call: MemberCall) {
  const step = shopOf(call).onboardingSteps.find(({ code }) => code === call.body.onboarding_code);
  if (step) step.is_done = 1;
}
