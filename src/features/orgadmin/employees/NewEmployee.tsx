import { useSelector } from 'react-redux';
import { Messages } from '@/messages/employees';
import { selectors } from '@/state';
import { newValues } from '@/subjects/employees/values';
import { Disclosure } from '@/ui/form/Disclosure';
import { EditGuard } from '@/ui/form/EditGuard';
import { FormBody } from '@/ui/form/FormBody';
import { useIntl } from '@/ui/intl';
import { DetailFields, MainFields } from './fields';
import { useEmployeeForm } from './useEmployeeForm';

/** A name and a phone number or e-mail address are enough; the rest can be filled in later. */
export function NewEmployee({ componentId }: { readonly componentId: string }) {
  const organization = useSelector(selectors.getUserOrganization);
  const dialCode = useSelector(selectors.getDialCodeByLocation);
  const form = useEmployeeForm({ componentId, start: newValues(dialCode, organization) });
  const { formatMessage } = useIntl();
  return (
    <EditGuard asksToClose={form.asksToClose}>
      <FormBody>
        <MainFields form={form} />
        <Disclosure label={formatMessage(Messages.details)}>
          <DetailFields form={form} />
        </Disclosure>
      </FormBody>
    </EditGuard>
  );
}
