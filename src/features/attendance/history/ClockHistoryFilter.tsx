import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import type { PropsOf } from '@/services/navigation';
import { isUserBranch, isUserManager, isUserRegion, leadsOthers } from '@/services/session/roles';
import { type Employee, selectors, type Unit } from '@/state';
import { FormEmployee } from '@/subjects/employees/FormEmployee';
import { scopeOf } from '@/subjects/employees/staffScope';
import { FormUnit } from '@/subjects/units/FormUnit';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';

interface Choice {
  readonly branch?: Partial<Unit>;
  readonly department?: Partial<Unit>;
  readonly user?: Pick<Employee, 'id' | 'name'>;
}

/** Narrows clock records to a branch, a department or a person, as far as the user's role allows. */
export default function ClockHistoryFilter({
  componentId,
  selectedBranch,
  selectedDepartment,
  selectedUser,
  showPositionFilterOnly,
}: PropsOf<'FILTER_IN_OUT'>) {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  const [choice, setChoice] = useState<Choice>({
    branch: scopeOf(organization).branch ?? selectedBranch,
    department: selectedDepartment,
    user: selectedUser,
  });
  const change = (part: Choice) => setChoice({ ...choice, ...part });
  const all = {
    label: formatMessage(Common.all),
    onPress: () => setChoice(isUserBranch(organization) ? { branch: choice.branch } : {}),
  };
  const hasBranches = isUserManager(organization) || isUserRegion(organization);
  return (
    <FormPage
      asksToClose={false}
      componentId={componentId}
      title={formatMessage(Lists.filter)}
      buttons={[all]}
    >
      {hasBranches && !showPositionFilterOnly && (
        <FormUnit kind="branch" selected={choice.branch} onSelect={branch => change({ branch })} />
      )}
      <FormUnit
        kind="department"
        selected={choice.department}
        onSelect={department => change({ department })}
      />
      {leadsOthers(organization) && !showPositionFilterOnly && (
        <FormEmployee
          selected={choice.user}
          list={{ selectedBranch: choice.branch }}
          onSelect={user => change({ user })}
        />
      )}
    </FormPage>
  );
}
