import type { ReactNode } from 'react';
import { Messages as Common } from '@/messages/common';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import type { PlaceForm } from './usePlaceForm';

interface Props {
  readonly componentId: string;
  readonly title: string;
  readonly form: PlaceForm;
  /** Says what is missing. Nothing is sent then. */
  readonly check?: () => boolean;
  readonly children: ReactNode;
}

/** What the forms of all kinds of places share: their button for saving, and that for deleting. */
export function PlaceFormPage({ componentId, title, form, check = () => true, children }: Props) {
  const { formatMessage } = useIntl();
  const { button, isNew, busy, isRefused, confirmDelete } = form;
  const save = { ...button, onPress: () => (check() ? button.onPress() : undefined) };
  const deletion = (
    <AppButton borderedError disabled={busy} label={formatMessage(Common.delete)} onPress={confirmDelete} />
  );
  return (
    <FormPage
      componentId={componentId}
      title={title}
      buttons={[save]}
      end={!isNew && deletion}
      asksToClose={form.asksToClose}
      isRefused={isRefused}
    >
      {children}
    </FormPage>
  );
}
