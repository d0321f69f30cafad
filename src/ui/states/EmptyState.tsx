import type { ReactNode } from 'react';
import { EmptyDocumentsIllustration } from '@/icons/emptyStates';
import { Messages } from '@/messages/common';
import { useIntl } from '../intl';
import { PageState } from './PageState';

interface Props {
  readonly icon?: ReactNode;
  readonly emptyLabel?: string;
  readonly advice?: string;
  /** Adds the first item. */
  readonly onAdd?: () => void;
  /** What its button says; "Add" by default. */
  readonly addLabel?: string;
}

const documents = <EmptyDocumentsIllustration />;

/** Shown when a list or a screen has no content. */
export function EmptyState({ icon = documents, emptyLabel, advice, onAdd, addLabel }: Props) {
  const { formatMessage } = useIntl();
  return (
    <PageState
      drawing={icon}
      title={emptyLabel ?? formatMessage(Messages.no_service)}
      advice={advice}
      button={onAdd && { label: addLabel ?? formatMessage(Messages.add), onPress: onAdd }}
    />
  );
}
