/*
 * Turns a fixed table of states into rows with an id and a translated name, and shows them in the
 * shared filter list. The selection and the callback pass straight through, so this component
 * keeps no state of its own.
 */
import { Messages as Common } from '@/messages/common';
import { Messages as Widgets } from '@/messages/homeWidgets';
import { Messages as Lists } from '@/messages/lists';
import { Messages as Position } from '@/messages/positionUse';
import { Messages } from '@/messages/whoIsWorking';
import { usePages } from '@/records/usePages';
import type { PropsOf } from '@/services/navigation';
import { FilterList } from '@/subjects/filters/FilterList';
import { useIntl } from '@/ui/intl';
import type { WorkingState } from '../props';

/**
 * The keys become the row ids, so they must stay members of `WorkingState`. `Object.entries` keeps
 * the order written here, so moving an entry moves its row.
 */
const options = {
  is_checkin: Common.clock_in,
  is_not_checkinout: Messages.not_clock_in_out,
  is_checkin_right_time: Widgets.on_time,
  is_checkin_late_time: Messages.late,
  share_location: Position.share_location,
};

/** Hands over the state of which people are wanted. */
export default function WorkingStateFilter({
  componentId,
  selectedItem,
  onItemSelect,
}: PropsOf<'FILTER_WHO_IS_WORKING'>) {
  const { formatMessage } = useIntl();
  // Built during render, so the names follow the language that `useIntl` gives at that moment.
  const given = Object.entries(options).map(([id, text]) => ({ id, name: formatMessage(text) }));
  return (
    <FilterList<WorkingState>
      componentId={componentId}
      title={formatMessage(Lists.filter)}
      pages={usePages<never, WorkingState>({ given })}
      selectedItem={selectedItem}
      onItemSelect={onItemSelect}
    />
  );
}
