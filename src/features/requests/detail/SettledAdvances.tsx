/*
 * Lists the advances of a settlement behind a button that opens and closes them. Each open advance
 * shows its title, its own lines and a button to its page, which is the same request page with the
 * advance as its subject.
 */
import { useState } from 'react';
import { Messages } from '@/messages/requestDetail';
import { gotoRoute } from '@/services/navigation';
import type { EmployeeRequest } from '@/state';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { Lines } from './Lines';

/** The advances that a request settles. */
export function SettledAdvances({ advances }: { readonly advances: readonly EmployeeRequest[] }) {
  const { formatMessage } = useIntl();
  // Closed at first, and the lines are not even built until it is opened.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <AppButton
        transparent
        label={formatMessage(isOpen ? Messages.hide_advance_detail : Messages.advance_detail)}
        onPress={() => setOpen(!isOpen)}
      />
      {isOpen &&
        advances.map(advance => (
          <AdvanceLines key={advance.id} advance={advance} label={formatMessage(Messages.view_detail)} />
        ))}
    </>
  );
}

/**
 * The label comes from the parent, so this part needs no hook. The advance goes to the page as it
 * is known here, and that page loads the rest by its id.
 */
const AdvanceLines = ({ advance, label }: { readonly advance: EmployeeRequest; readonly label: string }) => (
  <>
    <Text role="heading" look="note" bold>
      {advance.title}
    </Text>
    <Lines lines={advance.detail_items ?? []} />
    <AppButton
      transparent
      label={label}
      onPress={() => gotoRoute('REQUEST_DETAIL', { requestInfo: advance })}
    />
  </>
);
