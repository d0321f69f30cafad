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
import { IconRequestRegisterShift } from '@/icons/requests';
import type { NotificationItem } from '@/state';
import { iconOf } from '@/subjects/requests/typeIcons';
import { theme } from '@/theme';

interface Badge {
  readonly Icon: ComponentType<DrawingProps>;
  readonly color: string;
}

const sources: Readonly<Record<string, Badge>> = {
  onleave: { Icon: IconNotiLeave, color: theme.colorNeutral60 },
  task: { Icon: IconNotiTask, color: theme.colorPrimary },
  camera_ai: { Icon: IconNotiFaceScan, color: theme.colorPending },
  shift: { Icon: IconRequestRegisterShift, color: theme.colorActive },
  upgrade: { Icon: IconNotiUpgrade, color: theme.colorPrimary },
  system: { Icon: IconNotiSystem, color: theme.colorViolet100 },
};
const other: Badge = { Icon: IconNotiImage, color: theme.colorError };
const person: Badge = { Icon: IconPerson, color: theme.colorSecondaryLight };

const statusColors: Readonly<Record<string, string>> = {
  '-1': theme.colorError,
  '0': theme.colorPending,
};

/** The shape says what a notification is about, the colour how a request was decided. */
export function badgeOf({ source, data }: NotificationItem): Badge {
  if (!source) return person;
  if (source !== 'request') return (Object.hasOwn(sources, source) && sources[source]) || other;
  const { type, status } = data?.data ?? {};
  const Icon = type === 'shift-change' ? undefined : iconOf(type);
  return Icon ? { Icon, color: statusColors[String(status)] ?? theme.colorActive } : person;
}
