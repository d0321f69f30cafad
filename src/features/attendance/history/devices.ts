import type { ComponentType } from 'react';
import {
  IconDeviceComputer,
  IconDeviceFaceScan,
  IconDeviceMessage,
  IconDevicePerson,
  IconDevicePhone,
  IconDevicePicture,
  IconDeviceTimeClock,
} from '@/icons/attendance';
import type { DrawingProps } from '@/icons/drawing';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/clockRecords';
import type { tones } from '@/theme/tones';

interface Device {
  readonly Icon: ComponentType<DrawingProps>;
  /** Blue for what people carry, grey for what stands at the workplace, violet for clocking done by others. */
  readonly tone: keyof typeof tones;
  /** Says more about the record than its shift. */
  readonly label?: MessageEntry;
}

const devices: Readonly<Record<string, Device>> = {
  mobile: { Icon: IconDevicePhone, tone: 'info' },
  pc: { Icon: IconDeviceComputer, tone: 'info' },
  image: { Icon: IconDevicePicture, tone: 'info' },
  lark: { Icon: IconDeviceMessage, tone: 'info', label: Messages.clock_in_out_lark },
  camera_ai: { Icon: IconDeviceFaceScan, tone: 'quiet', label: Messages.clock_in_out_camera_ai },
  computer: { Icon: IconDeviceComputer, tone: 'quiet', label: Messages.clock_type_computer },
  timekeeper: { Icon: IconDeviceTimeClock, tone: 'quiet', label: Messages.clock_in_out_timekeeper },
  hoxly_sarpo: { Icon: IconDeviceTimeClock, tone: 'quiet', label: Messages.clock_in_out_hoxlysarpo },
  admin: { Icon: IconDevicePerson, tone: 'special', label: Messages.clock_type_admin },
};

/** Undefined for kinds of devices that came later than this version of the app. */
export const deviceOf = (device = '') => (Object.hasOwn(devices, device) ? devices[device] : undefined);
