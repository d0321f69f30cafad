import type { ComponentType } from 'react';
import type { DrawingProps } from '@/icons/drawing';
import {
  IconTileArrangeShift,
  IconTileRegisterShift,
  IconTileRequests,
  IconTileSalaryAdvance,
  IconTileTimeTracking,
} from '@/icons/homeTab';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/homeWidgets';
import { type Way, wayTo } from '@/services/navigation';
import { PrivilegeKeys } from '@/services/session/privilegeKeys';

export interface Shortcut {
  readonly message: MessageEntry;
  readonly Icon: ComponentType<DrawingProps>;
  readonly privilegeKey: string;
  readonly way: Way;
  /** Sent to analytics when the shortcut is pressed. */
  readonly event?: string;
}

export const toRequests: Shortcut = {
  message: Messages.setting_notification_request,
  Icon: IconTileRequests,
  privilegeKey: PrivilegeKeys.MANAGER_REQUESTS_BUTTON,
  way: wayTo('REQUEST_LIST'),
};

export const shortcuts: readonly Shortcut[] = [
  toRequests,
  {
    message: Messages.report_timekeeping,
    Icon: IconTileTimeTracking,
    privilegeKey: PrivilegeKeys.ATTENDANCE_BUTTON,
    way: wayTo('TAB_IN_OUT_HISTORY'),
  },
  {
    message: Messages.salary_advance,
    Icon: IconTileSalaryAdvance,
    privilegeKey: PrivilegeKeys.ADVANCE_SALARY_BUTTON,
    way: wayTo('SALARY_ADVANCE_INFORMATION'),
    event: 'Press SALARY_ADVANCE',
  },
  {
    message: Messages.register_a_shift,
    Icon: IconTileRegisterShift,
    privilegeKey: PrivilegeKeys.REGISTER_SHIFT_BUTTON,
    way: wayTo('TAB_REGISTER_SHIFT'),
  },
  {
    message: Common.arrange_shift,
    Icon: IconTileArrangeShift,
    privilegeKey: PrivilegeKeys.ARRANGE_SHIFT_BUTTON,
    way: wayTo('TAB_SHIFT_MANAGEMENT'),
  },
];
