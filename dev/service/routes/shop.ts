import { menuOf } from '../menu';
import type { Routes } from '../route';
import { shopOf } from '../shop';

export const routes: Routes = {
  'GET menu/list-mobile': ({ member }) => menuOf(member),

  'GET shop/detail': call => {
    const { regions, branches, departments, positions, onboardingSteps, ...shop } = shopOf(call);
    return {
      ...shop,
      dateFormat: 'DD/MM/YYYY',
      timeFormat: '24hour',
      need_field_update: [],
      need_verify_phone: 0,
      need_verify_email: 0,
      setup_steps: [],
      surveys: [],
      show_app_review: 0,
      clock_setting: { is_clock_offline: 1 },
    };
  },

  'POST shop/deactive': () => {},

  'GET shop/onboarding-steps': call => shopOf(call).onboardingSteps,

  'POST shop/update-tutorial': call => {
    const step = shopOf(call).onboardingSteps[Number(call.body.step)];
    if (step) step.is_done = 1;
  },
};
