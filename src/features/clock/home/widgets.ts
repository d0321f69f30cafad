import type { ComponentType } from 'react';
import { PrivilegeKeys } from '@/services/privilegeKeys';
import type { Organization } from '@/state';
import { OfflineEventsCard } from './widgets/offline/OfflineEventsCard';
import { OnboardingWidgetFrame } from './widgets/onboarding/OnboardingWidgetFrame';
import { ShortcutFolderWidget } from './widgets/shortcuts/ShortcutFolderWidget';
import { WeekScheduleWidget } from './widgets/week/WeekScheduleWidget';
import { WhoIsWorkingWidget } from './widgets/working/WhoIsWorkingWidget';

/** What the home tab tells a widget. Everything else it loads, shows and reads from the store by itself. */
export interface WidgetProps {
  readonly organization: Organization;
  /** "YYYY-MM-DD" on the device's clock: changes at midnight, also while the tab stays open. */
  readonly today: string;
  /** Rises when figures may be old: the tab or the app is shown again, the connection is back, a chooser has closed. */
  readonly visit: number;
}

export interface Widget {
  readonly id: string;
  readonly Component: ComponentType<WidgetProps>;
  /** Without this right it doesn't show. A widget with nothing to show draws nothing. */
  readonly privilegeKey?: string;
  /** In the clock's panel, above or below the button, or on the page under it. */
  readonly place: 'aboveClock' | 'belowClock' | 'page';
}

/** In the order on the screen. The screen keeps them apart: one that breaks takes no other with it. */
export const widgets: readonly Widget[] = [
  {
    id: 'weekSchedule',
    Component: WeekScheduleWidget,
    privilegeKey: PrivilegeKeys.WORK_SCHEDULE_BUTTON,
    place: 'aboveClock',
  },
  { id: 'offlineEvents', Component: OfflineEventsCard, place: 'belowClock' },
  { id: 'onboarding', Component: OnboardingWidgetFrame, place: 'page' },
  { id: 'shortcuts', Component: ShortcutFolderWidget, place: 'page' },
  {
    id: 'whoIsWorking',
    Component: WhoIsWorkingWidget,
    privilegeKey: PrivilegeKeys.WHO_IS_WORKING_BUTTON,
    place: 'page',
  },
];
