/*
 * One table gives the labels, the `State` type and the runtime check, so a key added here is known
 * to all three.
 */
import { Messages as Common } from '@/messages/common';
import { Messages as Widgets } from '@/messages/homeWidgets';
import { Messages as Position } from '@/messages/positionUse';

/** In which people are today, in the order of the tabs. */
export const states = {
  on_working: Widgets.clocked_in,
  not_working: Widgets.forgot_timekeeping,
  on_time: Widgets.on_time,
  late_working: Widgets.status_tardiness,
  onleave: Common.onleave,
  share_location: Position.share_location,
};
export type State = keyof typeof states;

/**
 * `Object.hasOwn` turns down inherited names such as "toString", which the `in` operator would
 * accept.
 */
export const isState = (key?: string): key is State => key !== undefined && Object.hasOwn(states, key);
