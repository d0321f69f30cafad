/*
 * Provides form rows that show chosen employees and open the employee list to change them. Both
 * exported rows hand `StaffQuestion` a text to show and an `ask` function that opens the list and
 * brings back the choice. They differ in whether that choice is one person or an array.
 */
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/common';
import { isUserEmployee } from '@/services/session/roles';
import { type Employee, selectors } from '@/state';
import { FormQuestion } from '@/ui/form/FormQuestion';
import { fieldIcons } from '@/ui/form/fieldIcons';
import type { RowProps } from '@/ui/form/row';
import { useIntl } from '@/ui/intl';
import { chooseEmployee, chooseEmployees, type StaffList } from './chooseEmployee';

interface StaffProps {
  /** Whom to list, if not everybody whom the user may see. */
  readonly list?: StaffList;
  /** Hides the row from people who don't lead anybody: they always stand for themselves. */
  readonly onlyForLeaders?: boolean;
}
type StaffRow = Partial<RowProps> & StaffProps;

interface One {
  /**
   * A name is enough to fill the row, so a record without the other fields of an employee will do.
   */
  readonly selected?: Pick<Employee, 'name'> | null;
  readonly onSelect: (employee: Employee) => void;
}

interface Several {
  /**
   * Shown as one text, such as "An, Bình", and handed to the list so that it opens with these
   * people selected.
   */
  readonly selected?: readonly Employee[];
  readonly onSelect: (employees: readonly Employee[]) => void;
}

/**
 * `T` ties the two ends together: what `ask` brings back is what `onSelect` takes.
 */
type QuestionProps<T> = Pick<Parameters<typeof FormQuestion<T>>[0], 'ask' | 'onSelect' | 'value' | 'lines'>;

/**
 * Label and placeholder stand before `row`, so a caller can replace them. Icon and screen come
 * after it and stay fixed.
 */
function StaffQuestion<T>({ onlyForLeaders, ...row }: Omit<StaffRow, 'list'> & QuestionProps<T>) {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  // Has to stay below the hooks, which must run in the same order on every render.
  if (onlyForLeaders && isUserEmployee(organization)) return null;
  return (
    <FormQuestion<T>
      label={formatMessage(Messages.staff)}
      placeholder={formatMessage(Messages.select_employee)}
      {...row}
      icon={fieldIcons.person}
      screen="ADD_EMPLOYEE_TO_SHIFT"
    />
  );
}

/** A row for one employee. */
export const FormEmployee = ({ selected, list, ...row }: StaffRow & One) => (
  <StaffQuestion {...row} value={selected?.name} ask={() => chooseEmployee(list)} />
);

/** A row for several employees. */
export const FormEmployees = ({ selected = [], list, ...row }: StaffRow & Several) => (
  <StaffQuestion
    {...row}
    lines={3}
    value={selected.map(({ name }) => name).join(', ')}
    ask={() => chooseEmployees(selected, list)}
  />
);
