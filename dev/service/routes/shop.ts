/*
 * Answers calls about the caller's shop, with shopOf(call) as the way to it. The detail reply
 * joins the shop's plain fields, fixed settings and the founder's duties, which are worked out
 * anew on each call. The tutorial call ticks off a step by its index in the list that managers get
 * as onboarding steps.
 */
import { foundingsOf } from '../company/foundings';
import { menuOf } from '../menu';
import type { MemberCall, Routes } from '../route';
import { shopOf } from '../shop';

/** The duties of a founder. Companies that were there from the start have none. */
function dutiesOf(call: MemberCall) {
  const { id, branches, departments, positions } = shopOf(call);
  const founding = foundingsOf(call.company).get(id);
  if (!founding) return { setup_steps: [] };
  const staff = call.company.members.filter(({ shop_id }) => shop_id === id);
  // One member isn't enough for EMPLOYEE: a shop with 1 gives is_done 0, with 2 it gives 1.
  const steps = {
    BRANCH: branches.length > 0,
    DEPARTMENT: departments.length > 0,
    POSITION: positions.length > 0,
    EMPLOYEE: staff.length > 1,
    SHIFT: founding.hasShift,
  };
  return {
    ...(!founding.isDescribed && { need_field_update: [] }),
    setup_steps: Object.entries(steps).map(([name, isDone]) => ({
      code: `ONBOARDING_CREATE_${name}`,
      is_done: isDone ? 1 : 0,
    })),
  };
}

export const routes: Routes = {
  'GET menu/list-mobile': ({ member }) => menuOf(member),

  'GET shop/detail': call => {
    // The lists are taken out here so that the spread below doesn't send them.
    const { regions, branches, departments, positions, onboardingSteps, ...shop } = shopOf(call);
    return {
      ...shop,
      dateFormat: 'DD/MM/YYYY',
      timeFormat: '24hour',
      ...dutiesOf(call),
      need_verify_phone: 0,
      need_verify_email: 0,
      surveys: [],
      show_app_review: 0,
      clock_setting: { is_clock_offline: 1 },
    };
  },

  'POST shop/deactive': () => {},

  'GET shop/onboarding-steps': call =>
    call.member.client_role === 'MANAGER' ? shopOf(call).onboardingSteps : [],

  'POST shop/update-tutorial': call => {
    // An index that is out of range or not a number finds no step, and nothing changes.
    const step = shopOf(call).onboardingSteps[Number(call.body.step)];
    if (step) step.is_done = 1;
  },
};
