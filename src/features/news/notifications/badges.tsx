import type { ComponentType } from 'react';
import { IconPerson } from '@/icons/camera';
import type { DrawingProps } from '@/icons/drawing';
import {
  IconNotiFaceScan,
  IconNotiImage,
  IconNotiLeave,
  IconNotiSystem,
  IconNotiTask,
  IconNotiUpgrade,
} from '@/icons/notifications';
import * as requests from '@/icons/requests';
import type { RequestTypeKey } from '@/services/constants';
import type { NotificationItem } from '@/state';
import { theme } from '@/theme';

interface Badge {
  readonly Icon: ComponentType<DrawingProps>;
  readonly color: string;
}

const sources: Readonly<Record<string, Badge>> = {
  onleave: { Icon: IconNotiLeave, color: theme.colorNeutral60 },
  task: { Icon: IconNotiTask, color: theme.colorPrimary },
  camera_ai: { Icon: IconNotiFaceScan, color: theme.colorPending },
  shift: { Icon: requests.IconRequestRegisterShift, color: theme.colorActive },
  upgrade: { Icon: IconNotiUpgrade, color: theme.colorPrimary },
  system: { Icon: IconNotiSystem, color: theme.colorViolet100 },
};
const other: Badge = { Icon: IconNotiImage, color: theme.colorError };
const person: Badge = { Icon: IconPerson, color: theme.colorSecondaryLight };

const requestIcons: { readonly [K in (typeof RequestTypeKey)[keyof typeof RequestTypeKey]]?: Badge['Icon'] } =
  {
    onleave: requests.IconRequestOnleave,
    'business-trip': requests.IconRequestBusinessTrip,
    'employee-shift': requests.IconRequestEmployeeShift,
    overtime: requests.IconRequestOvertime,
    advance: requests.IconRequestAdvance,
    payment: requests.IconRequestPayment,
    'borrow-vehicle': requests.IconRequestBorrowVehicle,
    purchase: requests.IconRequestPurchase,
    'payment-cost': requests.IconRequestPaymentCost,
    'borrow-items': requests.IconRequestBorrowItems,
    'late-soon': requests.IconRequestLateSoon,
    meal: requests.IconRequestMeal,
    'quit-work': requests.IconRequestQuitWork,
    'general-request-form': requests.IconRequestGeneralForm,
    'advance-reimbursement': requests.IconRequestAdvance,
    'register-shift': requests.IconRequestRegisterShift,
    discipline: requests.IconRequestDiscipline,
    bonus: requests.IconRequestBonus,
  };

const statusColors: Readonly<Record<string, string>> = {
  '-1': theme.colorError,
  '0': theme.colorPending,
};

/** The shape says what a notification is about, the colour how a request was decided. */
export function badgeOf({ source, data }: NotificationItem): Badge {
  if (!source) return person;
  if (source !== 'request') return (Object.hasOwn(sources, source) && sources[source]) || other;
  const { type, status } = data?.data ?? {};
  const Icon = Object.hasOwn(requestIcons, String(type)) && requestIcons[type as keyof typeof requestIcons];
  return Icon ? { Icon, color: statusColors[String(status)] ?? theme.colorActive } : person;
}
