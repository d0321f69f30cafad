import type { Ref } from 'react';
import { IconListSelected } from '@/icons/lists';
import { Messages, ViewTypes } from '@/messages/schedule';
import { BottomModal, type BottomModalHandle } from '@/ui/dialogs/BottomModal';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';

export type ViewType = keyof typeof ViewTypes;
const types = Object.keys(ViewTypes) as readonly ViewType[];

interface Props {
  readonly ref: Ref<BottomModalHandle>;
  readonly current: ViewType;
  /** Called with any type, also with the current one. */
  readonly onChoose: (type: ViewType) => void;
}

/** The ways to look at a week's schedule. */
export function ViewTypeSheet({ ref, current, onChoose }: Props) {
  const { formatMessage } = useIntl();
  return (
    <BottomModal
      ref={ref}
      title={formatMessage(Messages.select_schedule_type)}
      contentModal={() =>
        types.map(type => (
          <ListRow
            key={type}
            choice="radio"
            isChosen={type === current}
            label={formatMessage(ViewTypes[type])}
            right={type === current && <IconListSelected />}
            onPress={() => onChoose(type)}
          />
        ))
      }
    />
  );
}
