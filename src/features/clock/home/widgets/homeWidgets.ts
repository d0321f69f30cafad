import type { ComponentType } from 'react';
import { PrivilegeKeys } from '@/services/session/privilegeKeys';
import type { Organization } from '@/state';
import { OnboardingWidgetFrame } from './OnboardingWidgetFrame';
import { OfflineEventsCard } from './offline/OfflineEventsCard';
import { ShortcutFolderWidget } from './shortcuts/ShortcutFolderWidget';
import { WeekScheduleWidget } from './week/WeekScheduleWidget';
import { WhoIsWorkingWidget } from './working/WhoIsWorkingWidget';

/** What the home tab passes to its widgets. They load or select everything else themselves. */
export interface WidgetProps {
  readonly organization: Organization;
  /** "YYYY-MM-DD" on the device's clock. Changes at midnight, even if the tab stays open. */
  readonly today: string;
  /** Increases when data may be out of date, for example after the app was in the background or offline. */
  readonly reloadCount: number;
}

export interface Widget {
  readonly id: string;
  readonly Component: ComponentType<WidgetProps>;
  /** Only users with this privilege see the widget. */
  readonly privilegeKey?: string;
  /** In the clock panel, above or below its button, or on the page below the panel. */
  readonly place: 'aboveClock' | 'belowClock' | 'page';
}

/** In the order on the screen. A widget that has nothing to show renders nothing. */
export const homeWidgets: readonly Widget[] = [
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
