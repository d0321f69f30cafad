import type { NavigationEvent } from '@/platform/navigation';

interface Step {
  readonly name: string;
  /** The label of the button or tab to press. A step without `press` and `goBack` only looks. */
  readonly press?: string;
  readonly goBack?: true;
  /** The heading of the screen that can be used. */
  readonly on: string;
  /** The heading of the screen that is still visible below. */
  readonly over?: string;
  readonly text?: string;
  readonly events?: readonly string[];
}

const appears = (name: string) => [`willAppear ${name}`, `didAppear ${name}`];

/** Steps that both hosts have to pass, in this order. */
export const steps: readonly Step[] = [
  { name: 'home tabs', on: 'Work', text: 'Tasks', events: ['launched', 'setRoot WORK', ...appears('WORK')] },
  { name: 'a press inside a tab', press: 'Count', on: 'Work', text: 'Counted 1' },
  { name: 'a pushed screen', press: 'Open', on: 'Detail', events: ['push DETAIL', ...appears('DETAIL')] },
  { name: 'a top-bar button', press: 'Edit', on: 'Edited' },
  { name: 'another title while shown', press: 'Rename', on: 'Renamed' },
  {
    name: 'a modal over the current screen',
    press: 'Ask',
    on: 'Question',
    over: 'Renamed',
    events: ['showModal QUESTION', ...appears('QUESTION')],
  },
  {
    name: 'a screen pushed inside the modal',
    press: 'Explain',
    on: 'Reasons',
    events: ['push REASONS', ...appears('REASONS')],
  },
  {
    name: 'back closes that screen',
    goBack: true,
    on: 'Question',
    over: 'Renamed',
    events: ['popped REASONS', ...appears('QUESTION')],
  },
  {
    name: 'back closes the modal',
    goBack: true,
    on: 'Renamed',
    events: ['popped QUESTION', 'modalDismissed QUESTION', ...appears('DETAIL')],
  },
  {
    name: 'back to the tabs, as they were left',
    goBack: true,
    on: 'Work',
    text: 'Counted 1',
    events: ['popped DETAIL', ...appears('WORK')],
  },
  { name: 'a second tab', press: 'Tasks', on: 'Tasks', events: ['tabSelected 1', ...appears('TASKS')] },
  {
    name: 'an overlay that outlives a new root',
    press: 'Sign out',
    on: 'Locked',
    over: 'Phone number',
    events: ['setRoot INTRO', ...appears('PHONE')],
  },
  { name: 'back is swallowed by the overlay', goBack: true, on: 'Locked', over: 'Phone number' },
  { name: 'the new root below it', press: 'Unlock', on: 'Phone number' },
  {
    name: 'back to the lower screen of the root',
    goBack: true,
    on: 'Welcome',
    events: ['popped PHONE', ...appears('INTRO')],
  },
];

/** Writes an event as a single line. */
export function describeEvent(event: NavigationEvent): string {
  switch (event.type) {
    case 'command':
      return `${event.name} ${event.layout?.id ?? event.id}`;
    case 'tabSelected':
      return `${event.type} ${event.index}`;
    case 'launched':
      return event.type;
    default:
      return `${event.type} ${event.id}`;
  }
}
