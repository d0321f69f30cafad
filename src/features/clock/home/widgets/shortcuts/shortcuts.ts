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
import { gotoRoute } from '@/services/navigation';
import { PrivilegeKeys } from '@/services/session/privilegeKeys';

export interface Shortcut {
  readonly message: MessageEntry;
  readonly Icon: ComponentType<DrawingProps>;
  readonly privilegeKey: string;
  readonly open: () => void;
  /** Sent to analytics when the shortcut is pressed. */
  readonly event?: string;
}

export const toRequests: Shortcut = {
  message: Messages.setting_notification_request,
  Icon: IconTileRequests,
  privilegeKey: PrivilegeKeys.MANAGER_REQUESTS_BUTTON,
  open: () => gotoRoute('REQUEST_LIST'),
};

export const shortcuts: readonly Shortcut[] = [
  toRequests,
  {
    message: Messages.report_timekeeping,
    Icon: IconTileTimeTracking,
    privilegeKey: PrivilegeKeys.ATTENDANCE_BUTTON,
    open: () => gotoRoute('TAB_IN_OUT_HISTORY'),
  },
  {
    message: Messages.salary_advance,
    Icon: IconTileSalaryAdvance,
    privilegeKey: PrivilegeKeys.ADVANCE_SALARY_BUTTON,
    open: () => gotoRoute('SALARY_ADVANCE_INFORMATION'),
    event: 'Press SALARY_ADVANCE',
  },
  {
    message: Messages.register_a_shift,
    Icon: IconTileRegisterShift,
    privilegeKey: PrivilegeKeys.REGISTER_SHIFT_BUTTON,
    open: () => gotoRoute('TAB_REGISTER_SHIFT'),
  },
  {
    message: Common.arrange_shift,
    Icon: IconTileArrangeShift,
    privilegeKey: PrivilegeKeys.ARRANGE_SHIFT_BUTTON,
    open: () => gotoRoute('TAB_SHIFT_MANAGEMENT'),
  },
];
