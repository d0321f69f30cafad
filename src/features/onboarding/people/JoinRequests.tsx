/*
 * Lists the people who ask to join, lets the user tick some or all, and approves or refuses the
 * ticked ones after a question. A decision first reads anew who is still waiting, posts it for
 * those in portions, then clears the ticks and reloads the list. Whoever had been decided about in
 * the meantime is named in an announcement. The ticks are kept apart from the loaded rows, and
 * what counts as selected is the overlap of the two.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages as Staff } from '@/messages/employees';
import { Messages } from '@/messages/invitations';
import { tellCreated } from '@/records/stored';
import { usePages } from '@/records/usePages';
import { useSubmit } from '@/records/useSubmit';
import type { PropsOf } from '@/services/navigation';
import { announce } from '@/services/notices/announce';
import { askWhether } from '@/services/notices/ask';
import { behindSpinner } from '@/services/notices/overlays';
import { toPortions } from '@/services/rest/portions';
import { readAllPages } from '@/services/rest/readAllPages';
import { postRequest, readPage } from '@/services/rest/restClient';
import { unlessArrived } from '@/services/rest/unlessArrived';
import type { JoinRequest } from '@/state';
import { idsOf } from '@/state/rows';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { CheckBox } from '@/ui/fields/CheckBox';
import { useIntl } from '@/ui/intl';
import { PagedList } from '@/ui/lists/PagedList';
import { useSelection } from '@/ui/lists/useSelection';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/Text';
import { PersonRow } from './PersonRow';

const PATH = 'auth/shared-link/join-pending-employee-list';

/** Resolves to those who were still waiting: the service says nothing if a colleague was faster. */
async function decideOnce(people: readonly JoinRequest[], isApproval: boolean) {
  // Reads every page again instead of relying on the list on screen, which may be out of date. Ids
  // are compared as strings, so 7001 and '7001' count as the same person.
  async function findOpen(asked: readonly JoinRequest[]) {
    const waiting = new Set((await readAllPages(PATH, {})).map(({ id }) => String(id)));
    return asked.filter(({ id }) => waiting.has(String(id)));
  }
  const open = await findOpen(people);
  // The service expects the decision as a number: 1 lets the people in, 0 refuses them.
  const is_confirm = isApproval ? 1 : 0;
  // Portions go out one after the other. The second argument of unlessArrived tells whether a
  // request without an answer has worked all the same: once nobody of the portion is waiting any
  // more, the decision has arrived and needn't count as failed.
  for (const portion of toPortions(open))
    await unlessArrived(
      postRequest('auth/shared-link/approve-join-request', { user_ids: idsOf(portion), is_confirm }),
      async () => !(await findOpen(portion)).length,
    );
  // These are the very objects that were passed in, merely filtered. The caller compares them by
  // identity, so copies would make everybody look as if already decided.
  return open;
}

function useJoinRequests() {
  const { formatMessage } = useIntl();
  const [total, setTotal] = useState(0);
  const pages = usePages({
    path: PATH,
    // Runs for the data of a page. The service's own total is preferred, since a page may hold
    // fewer people than are waiting; without one, the number of items on the page has to do.
    toRows(data) {
      const { items, meta } = readPage(data);
      setTotal(meta?.total ?? items.length);
      return items;
    },
  });
  const { has, toggle, choose } = useSelection<JoinRequest>([], ({ id }) => id);
  // Somebody else may have decided about the others.
  const selected = pages.rows.filter(has);
  const { busy, submit } = useSubmit();

  async function decide(isApproval: boolean) {
    // The wording, colour and button texts all follow isApproval, so the question can't ask about
    // one decision and carry out the other.
    const title = isApproval ? Messages.confirm_accept_requests : Messages.confirm_refuse_requests;
    const isSure = await askWhether({
      title: formatMessage(title, { amount: selected.length }),
      content: isApproval ? formatMessage(Messages.approve_note) : undefined,
      modalType: isApproval ? 'success' : 'error',
      danger: !isApproval,
      leftButtonText: formatMessage(isApproval ? Common.approve : Common.deny),
      rightButtonText: formatMessage(Common.cancel),
    });
    if (!isSure) return;
    await submit(() => behindSpinner(decideOnce(selected, isApproval)), {
      // Clears the ticks before reloading, so that nobody who has just been handled stays
      // selected.
      onSent(decided) {
        choose([]);
        pages.reload();
        // Approval turns the people into employees, so whatever listens for new employees is told.
        // A refusal creates nobody.
        if (isApproval) tellCreated('employee');
        // Those asked for minus those still open were decided by somebody else. With A and B
        // selected and just B still waiting, decided is [B], and A's name is announced.
        const names = selected.filter(one => !decided.includes(one)).map(({ name }) => name);
        if (names.length) announce(formatMessage(Messages.already_decided, { names: names.join(', ') }));
      },
    });
  }

  // Compared with the service's total, not with the loaded rows: 20 ticked of 20 loaded isn't all
  // if 35 are waiting. The first condition keeps the box unticked for an empty list, where 0 would
  // equal 0.
  const isAll = selected.length > 0 && selected.length === total;
  async function toggleAll() {
    // Ticking all needs the people on pages that haven't been loaded yet too, so pages.all()
    // fetches them behind a spinner. If it yields nothing, the present selection stays.
    const listed = isAll ? [] : await behindSpinner(pages.all());
    if (listed) choose(listed);
  }

  return { pages, total, selected, has, toggle, isAll, toggleAll, busy, decide };
}

/** People who have opened the invite link, and wait to be let in. */
export default function JoinRequests({ componentId }: PropsOf<'APPROVAL_SHARE_LINK_REQUEST'>) {
  const { formatMessage } = useIntl();
  const { pages, total, selected, has, toggle, isAll, toggleAll, busy, decide } = useJoinRequests();
  // Shared by both buttons, so neither can be pressed without a selection, and both look busy
  // during a decision.
  const answer = { busy, disabled: selected.length === 0 };
  return (
    <ListPage
      componentId={componentId}
      title={formatMessage(Staff.invite_link_requests)}
      foot={
        pages.rows.length > 0 && (
          <ButtonRow style={styles.foot}>
            <AppButton
              {...answer}
              borderedError
              label={formatMessage(Common.deny)}
              onPress={() => decide(false)}
            />
            <AppButton {...answer} label={formatMessage(Common.approve)} onPress={() => decide(true)} />
          </ButtonRow>
        )
      }
    >
      {pages.rows.length > 0 && (
        <View style={styles.head}>
          <Text bold color="secondary">
            {`${selected.length}/${total}`}
          </Text>
          <CheckBox label={formatMessage(Common.select_all)} checked={isAll} onToggle={toggleAll} />
        </View>
      )}
      <PagedList
        pages={pages}
        empty={<EmptyState emptyLabel={formatMessage(Messages.all_request_approved)} />}
        renderRow={person => (
          <PersonRow
            name={person.name}
            infos={[person.email, person.phone]}
            isChosen={has(person)}
            onPress={() => toggle(person)}
          />
        )}
      />
    </ListPage>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: theme.space.page,
    borderBottomWidth: 1,
    borderColor: theme.colorNeutral10,
  },
  foot: { flex: 1 },
});
