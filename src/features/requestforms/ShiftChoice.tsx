import { Messages } from '@/messages/common';
import type { Query } from '@/records/usePages';
import type { EmployeeShift } from '@/state';
import { FormChoice, FormChoices } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';

interface Row {
  readonly params: Query;
  /** What has to be known before shifts can be listed. */
  readonly missing?: string | false;
  readonly error?: string;
}

interface One extends Row {
  readonly selected?: EmployeeShift;
  readonly onSelect: (shift: EmployeeShift) => void;
}

interface Several extends Row {
  readonly selected: readonly EmployeeShift[];
  readonly onSelect: (shifts: readonly EmployeeShift[]) => void;
}

const listOf = (params: Query) => ({
  api: 'shift/list-employee-shift' as const,
  params: { for_suggesting: 1, is_unique_shift: 1, ...params },
});

/** A shift of the person for whom the request is. */
export function ShiftChoice({ params, ...row }: One) {
  const { formatMessage } = useIntl();
  return (
    <FormChoice<EmployeeShift>
      required
      label={formatMessage(Messages.select_shift)}
      list={listOf(params)}
      {...row}
    />
  );
}

export function ShiftChoices({ params, ...row }: Several) {
  const { formatMessage } = useIntl();
  return (
    <FormChoices<EmployeeShift>
      required
      label={formatMessage(Messages.select_shift)}
      list={{ ...listOf(params), onlyListed: true }}
      {...row}
    />
  );
}
