import { useSelector } from 'react-redux';
import { isUserManager } from '@/services/session/roles';
import { selectors } from '@/state';
import { toRows } from './steps';

/** What is left to do in a new workplace, for those who set it up; empty once everything is done. */
export function useFirstSteps() {
  const organization = useSelector(selectors.getUserOrganization);
  const rows = toRows(useSelector(selectors.getOnBoardingStep));
  const isOpen = isUserManager(organization) && rows.some(({ isDone }) => !isDone);
  return isOpen ? rows : [];
}
