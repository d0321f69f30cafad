/*
 * Lists the open shifts of a day in a bottom modal, one row each, with the hours and the count of
 * registrations. Drafts differ from published shifts by the tone of their pill and by the word
 * before the count. Nothing is kept here: the shifts come from the owner, who also holds the ref
 * that shows and closes the modal.
 */
import type { Ref } from 'react';
import { IconPlus } from '@/icons/signs';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/timeSheet';
import { formatShiftHours } from '@/services/dates/shiftTimes';
import { theme } from '@/theme';
import { StatusPill } from '@/ui/cards/StatusPill';
import { BottomModal, type BottomModalHandle } from '@/ui/dialogs/BottomModal';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import type { OpenShift } from '../records';
import { countOf } from './OpenShiftCell';

interface Props {
  readonly ref: Ref<BottomModalHandle>;
  readonly shifts: readonly OpenShift[];
  /**
   * Asked for each shift, whereas the day's cell in the table looks like a draft as soon as one of
   * its shifts is. One draft among three shifts gives one waiting pill here.
   */
  readonly isDraft: (shift: OpenShift) => boolean;
  /**
   * Gets the pressed shift without touching the ref, so closing the modal is up to the owner.
   */
  readonly onOpen: (shift: OpenShift) => void;
  /** Missing for people who can't plan. */
  readonly onCreate?: () => void;
}

/** The open shifts of a department on one day. */
export function OpenShiftListModal({ ref, shifts, isDraft, onOpen, onCreate }: Props) {
  const { formatMessage } = useIntl();
  return (
    <BottomModal
      ref={ref}
      title={formatMessage(Lists.work_shift)}
      contentModal={() => (
        <>
          {shifts.map(shift => (
            <ListRow
              key={shift.id}
              label={shift.shift_name}
              note={formatShiftHours(shift)}
              right={
                isDraft(shift) ? (
                  <StatusPill label={`${formatMessage(Messages.draft)}, ${countOf(shift)}`} tone="waiting" />
                ) : (
                  <StatusPill label={countOf(shift)} tone="info" />
                )
              }
              onPress={() => onOpen(shift)}
            />
          ))}
          {onCreate && (
            <ListRow
              label={formatMessage(Common.add)}
              left={<IconPlus color={theme.colorPrimary} />}
              onPress={onCreate}
            />
          )}
        </>
      )}
    />
  );
}
