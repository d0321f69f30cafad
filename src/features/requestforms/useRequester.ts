import { useState } from 'react';
import { useSelector } from 'react-redux';
import { type Employee, selectors } from '@/state';

export type Requester = ReturnType<typeof useRequester>;

/**
 * For whom a request is: the user or, if somebody who leads others has chosen one, that employee. `onChange` takes
 * back what doesn't hold for everybody.
 */
export function useRequester(onChange?: () => void) {
  const member = useSelector(selectors.getUserOrganization);
  const [chosen, setChosen] = useState<Employee>();
  const employee = chosen ?? member;
  return {
    employee,
    user_id: employee?.id ?? member?.user_id,
    choose(other: Employee) {
      setChosen(other);
      onChange?.();
    },
  };
}
