/*
 * Chooses between showing a known employee and adding a new one, and sets the matching title in
 * the top bar. The two cases are separate components, so the hooks of one don't run for the other.
 */
import { Messages } from '@/messages/employees';
import type { Employee } from '@/state';
import { useTopBar } from '@/ui/bars/useTopBar';
import { useIntl } from '@/ui/intl';
import { KnownEmployee } from './KnownEmployee';
import { NewEmployee } from './NewEmployee';

interface Props {
  /** The employee to show and edit; without one the form adds a new one. */
  readonly employee?: Employee;
}

/**
 * Registers the screen's props under its route name by declaration merging.
 */
declare module '@/services/navigation' {
  interface ScreenProps {
    ADD_EMPLOYEE: Props;
  }
}

export default function AddEmployee({ componentId, employee }: Props & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const title = formatMessage(employee ? Messages.list_informations : Messages.add_employee);
  useTopBar(componentId, { title, borderless: true });
  if (employee) return <KnownEmployee componentId={componentId} employee={employee} />;
  return <NewEmployee componentId={componentId} />;
}
