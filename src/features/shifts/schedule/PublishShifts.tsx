/*
 * Lists drafts of open shifts and publishes the chosen ones in a single request. The drafts are
 * the current state of the shifts in `data`, less those no longer drafts. `publish` stops on an
 * empty choice, puts the days of ended shifts to `checkDay`, and then sends through `publishAll`.
 * Once that has succeeded, the stored shifts are marked as published and the page closes.
 */
import { IconListSelected } from '@/icons/lists';
import { OpenShifts } from '@/messages/shifts';
import { tellStored } from '@/records/stored';
import { usePages } from '@/records/usePages';
import { useSubmit } from '@/records/useSubmit';
import { formatShiftHours, hasShiftEnded } from '@/services/dates/shiftTimes';
import { back, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { unlessArrived } from '@/services/rest/unlessArrived';
import { writeNamedDay } from '@/subjects/shifts/namedDay';
import { useDayCheck } from '@/ui/form/useDayCheck';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { useSelection } from '@/ui/lists/useSelection';
import { ListPage } from '@/ui/pages/ListPage';
import type { OpenShift } from '../records';
import { readCurrentShifts, useCurrentShifts } from '../useCurrentShifts';

const describe = (draft: OpenShift) => `${writeNamedDay(draft.working_day)} · ${formatShiftHours(draft)}`;

function publishAll(drafts: readonly OpenShift[]) {
  // Sorted as numbers, since as text "10" would come before "9". The same choice thus gives the
  // same request in whatever order it is listed. An id that is not numeric would become "NaN".
  const ids = drafts
    .map(({ id }) => Number(id))
    .sort((one, other) => one - other)
    .map(String);
  // The second argument tells from the current shifts whether the request took effect. It says yes
  // when all of them are published: two out of three is a no.
  return unlessArrived(postRequest('open-shift/publish', { ids }), async () => {
    const published = (await readCurrentShifts(drafts)).filter(({ is_draft }) => !is_draft);
    return published.length === drafts.length;
  });
}

/** Drafts of open shifts, which employees see once they are published. */
export default function PublishShifts({ componentId, data }: PropsOf<'PUBLISH_SHIFT'>) {
  const { formatMessage } = useIntl();
  const drafts = useCurrentShifts(data).filter(({ is_draft }) => is_draft);
  const pages = usePages({ given: drafts });
  // Compared by id, because the current drafts may be other objects than those in `data`.
  const { has, toggle } = useSelection<OpenShift>(data, ({ id }) => id);
  const { busy, submit } = useSubmit();
  const checkDay = useDayCheck(formatMessage(OpenShifts.publish));

  async function publish() {
    // Taken from the current drafts, so a chosen shift that has been published meanwhile is left
    // out.
    const chosen = drafts.filter(has);
    if (!chosen.length) return showBriefMessage(formatMessage(OpenShifts.warning_publish_empty_shift));
    // One day for each ended shift, so two on the same day name it twice.
    const ended = chosen.filter(hasShiftEnded).map(({ working_day }) => working_day);
    if (!(await checkDay(...ended))) return;
    return submit(() => behindSpinner(publishAll(chosen)), {
      onSent() {
        // `is_draft: 0` is what the filters above take as published.
        for (const draft of chosen) tellStored('openShift', { ...draft, is_draft: 0 });
        back(componentId);
      },
      isRepeatable: true,
    });
  }

  const button = { label: formatMessage(OpenShifts.publish), onPress: publish, disabled: busy };
  return (
    <ListPage componentId={componentId} title={formatMessage(OpenShifts.publish_shift)} buttons={[button]}>
      <PagedList
        pages={pages}
        renderRow={draft => (
          <ListRow
            choice="checkbox"
            isChosen={has(draft)}
            label={draft.shift_name}
            note={describe(draft)}
            noteLines={2}
            right={has(draft) && <IconListSelected />}
            onPress={() => toggle(draft)}
          />
        )}
      />
    </ListPage>
  );
}
