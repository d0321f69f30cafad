import type { ReactNode } from 'react';
import { Messages } from '@/messages/common';
import { useIntl } from '../intl';
import { ListPage } from '../pages/ListPage';

interface Props {
  readonly componentId: string;
  readonly title: string;
  /** Adds a save button, for lists in which several rows can be selected. */
  readonly onSave?: () => void;
  readonly children: ReactNode;
}

/** A list to choose from, above the screen that opened it. Closing it selects nothing. */
export function ChooserModal({ onSave, ...page }: Props) {
  const { formatMessage } = useIntl();
  const save = { label: formatMessage(Messages.save), onPress: () => onSave?.() };
  return <ListPage {...page} buttons={onSave && [save]} />;
}
