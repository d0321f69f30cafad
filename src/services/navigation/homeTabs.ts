import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/tabs';
import type { Layout, TopBar } from '@/platform/navigation';
import type { Privileges } from '@/state';

const defaultTabs = ['WORK_TASK', 'TAB_CALENDAR'];

const topBar = (name: string): TopBar => {
  if (name === 'TAB_INOUT_SHIFT' || name === 'TAB_ACCOUNT') return { visible: false };
  const title = {
    WORK_TASK: Messages.tasks,
    TAB_EMPLOYEES: Messages.employee,
    TAB_CALENDAR: Messages.calendar,
  }[name];
  return { visible: true, title: title && getIntl().formatMessage(title) };
};

/** The home tabs that the user's rights allow, in fixed order. The name of a tab's screen is also its id. */
export function homeTabs({ tabs = {} }: Privileges = {}): readonly Layout[] {
  const granted = Object.keys(tabs);
  const allowed = granted.length > 0 ? granted : defaultTabs;
  const middle = ['WORK_TASK', 'TAB_EMPLOYEES', 'TAB_CALENDAR'].filter(name => allowed.includes(name));
  return ['TAB_INOUT_SHIFT', ...middle, 'TAB_ACCOUNT'].map(name => ({
    id: name,
    name,
    options: { topBar: topBar(name) },
  }));
}
