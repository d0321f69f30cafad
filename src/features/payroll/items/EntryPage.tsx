import { type ReactNode, useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { moreButton } from '@/ui/bars/barButtons';
import { useDayCheck } from '@/ui/form/useDayCheck';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { offerActions } from '@/ui/showActionSheet';

interface Props {
  readonly componentId: string;
  readonly isNew: boolean;
  /** That of `useEdits`. */
  readonly asksToClose?: boolean;
  readonly onSave: () => void;
  readonly onDelete: () => void;
  /** Draws the rows, which can't be changed until the user chooses to edit the entry. */
  readonly children: (disabled: boolean) => ReactNode;
}

/** A new entry, or one that is read first and can then be edited or deleted. */
export function EntryPage({ componentId, isNew, asksToClose, onSave, onDelete, children }: Props) {
  const { formatMessage } = useIntl();
  const [isEditing, setEditing] = useState(isNew);
  const checkDay = useDayCheck(formatMessage(Common.add));
  const save = {
    label: formatMessage(isNew ? Common.add : Common.save),
    onPress: async () => (!isNew || (await checkDay())) && onSave(),
  };
  const more = moreButton(() =>
    offerActions([
      { label: Common.edit, onPress: () => setEditing(true) },
      { label: Common.delete, onPress: onDelete, isDanger: true },
    ]),
  );
  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(isNew ? Common.add : Common.detail)}
      asksToClose={asksToClose}
      buttons={[isEditing ? save : more]}
    >
      {children(!isEditing)}
    </FormPage>
  );
}
