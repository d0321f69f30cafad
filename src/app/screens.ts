import { createElement } from 'react';
import { screens as accounttab } from '@/features/accounttab/screens';
import { screens as attendance } from '@/features/attendance/screens';
import { screens as auth, overlays as authOverlays } from '@/features/auth/screens';
import { screens as clock, overlays as clockOverlays } from '@/features/clock/screens';
import { screens as news } from '@/features/news/screens';
import { screens as onboarding } from '@/features/onboarding/screens';
import { screens as orgadmin } from '@/features/orgadmin/screens';
import { screens as payroll } from '@/features/payroll/screens';
import { screens as reports } from '@/features/reports/screens';
import { screens as requestforms } from '@/features/requestforms/screens';
import { screens as requests } from '@/features/requests/screens';
import { screens as shifts } from '@/features/shifts/screens';
import { screens as tasks } from '@/features/tasks/screens';
import { registerLoaded } from '@/platform/navigation';
import type { ScreenId } from '@/services/navigation';
import { registerScreens as register, registerOverlays } from '@/services/navigation/screenTable';
import { screens as subjects } from '@/subjects/screens';
import CustomAlertModal from '@/ui/dialogs/CustomAlertModal';
import CustomConfirmModal from '@/ui/dialogs/CustomConfirmModal';
import Spinner from '@/ui/dialogs/Spinner';
import { overlays as dialogOverlays, screens as dialogs } from '@/ui/screens';

export const screens = {
  ...dialogs,
  ...subjects,
  ...accounttab,
  ...attendance,
  ...auth,
  ...clock,
  ...news,
  ...onboarding,
  ...orgadmin,
  ...payroll,
  ...reports,
  ...requestforms,
  ...requests,
  ...shifts,
  ...tasks,
};

type Complete<Missing extends never> = Missing;

/** The compiler names here what `gotoRoute` accepts, but no area registers: a press that would do nothing. */
export type Unregistered = Complete<
  Exclude<
    ScreenId,
    keyof typeof screens | 'CUSTOM_ALERT_MODAL' | 'CUSTOM_CONFIRM_MODAL' | 'Home' | 'pop' | 'POP_TO'
  >
>;

export function registerScreens() {
  // Named in functions of their own, what they need only runs once they are drawn: the first calls leave before that.
  registerLoaded('SPINNER', props => createElement(Spinner, props));
  registerLoaded('CUSTOM_ALERT_MODAL', props => createElement(CustomAlertModal, props));
  registerLoaded('CUSTOM_CONFIRM_MODAL', props => createElement(CustomConfirmModal, props));
  register(screens);
  for (const overlays of [dialogOverlays, authOverlays, clockOverlays]) registerOverlays(overlays);
}
