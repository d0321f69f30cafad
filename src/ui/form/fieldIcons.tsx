import { IconTabAccount, IconTabCalendar, IconTabWork } from '@/icons/controls';
import { IconFieldChevron } from '@/icons/fields';
import { theme } from '@/theme';

const look = { width: 20, height: 20, color: theme.colorNeutral40 };

/** At the end of a row, to show what a press opens. */
export const fieldIcons = {
  chevron: <IconFieldChevron {...look} />,
  calendar: <IconTabCalendar {...look} />,
  clock: <IconTabWork {...look} />,
  person: <IconTabAccount {...look} />,
};
