import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/tabs';
import { isRegistered, type Layout, type TopBar } from '@/platform/navigation';
import type { Privileges } from '@/state';

const withoutRights = ['WORK_TASK', 'TAB_CALENDAR'];

const topBar = (name: string): TopBar => {
  if (name === 'TAB_INOUT_SHIFT' || name === 'TAB_ACCOUNT') return { visible: false };
  const title = {
    WORK_TASK: Messages.tasks,
    TAB_EMPLOYEES: Messages.employee,
    TAB_CALENDAR: Messages.calendar,
  }[name];
  return { visible: true, title: title && getIntl().formatMessage(title) };
};

/** The tabs that the rights allow, in their fixed order. A tab's root screen has its screen id as its own. */
export function homeTabs({ tabs = {} }: Privileges = {}): readonly Layout[] {
  const given = Object.keys(tabs);
  const allowed = given.length > 0 ? given : withoutRights;
  const between = ['WORK_TASK', 'TAB_EMPLOYEES', 'TAB_CALENDAR'].filter(name => allowed.includes(name));
  return ['TAB_INOUT_SHIFT', ...between, 'TAB_ACCOUNT']
    .filter(isRegistered)
    .map(name => ({ id: name, name, options: { topBar: topBar(name) } }));
}
