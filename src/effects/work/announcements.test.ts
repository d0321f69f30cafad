/*
 * Checks the announcement list and its form by dispatching request actions and reading the outcome
 * from the store, the overlays and the screens. Before each test a manager signs in and page 1 is
 * loaded, so the tests start with a filled list. Further pages go through `load`, which returns
 * once the store is no longer loading. The form tests also push a blank form screen, whose
 * disappearance shows that the form was closed.
 */
import { waitFor } from '@testing-library/react-native';
import { getShown, navigation } from '@/platform/navigation';
import type { AppStore } from '@/services/store';
import { actions, selectors } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { registerBlank, shownScreens } from '../../../tests/startApp';
import { startSignedIn } from '../../../tests/startSignedIn';

const service = useStandIn();
let store: AppStore;
beforeAll(() => registerBlank('ANNOUNCEMENT_FORM'));
beforeEach(async () => {
  store = await startSignedIn('manager');
  await load(1);
});

const getIds = () => selectors.getAnnouncementList(store.getState())?.map(({ id }) => id);
const isLoading = () => selectors.getAnnouncementListLoading(store.getState());

async function load(page: number) {
  store.dispatch(actions.fetchAnnouncementListRequest({ page }));
  // The dispatch has to set the flag at once. Without this check, the wait below could succeed
  // before a request has even begun.
  expect(isLoading()).toBe(true);
  await waitFor(() => expect(isLoading()).toBe(false));
}

test('pages are appended until an empty one, and page 1 starts again', async () => {
  const first = getIds();
  expect(first).toHaveLength(10);
  await load(2);
  // Page 1 has 10 rows and page 2 adds 5. The shorter page doesn't count as the end yet: only the
  // empty page 3 sets the flag.
  expect(getIds()).toHaveLength(15);
  expect(selectors.getRunOutOfAnnouncement(store.getState())).toBe(false);
  await load(3);
  expect(getIds()).toHaveLength(15);
  expect(selectors.getRunOutOfAnnouncement(store.getState())).toBe(true);

  // A failed load of page 1 must leave the 15 rows alone. The next one succeeds and replaces them
  // with the first 10.
  await service.next('GET message/message-list', { body: { error_code: 5 } });
  await load(1);
  expect(getIds()).toHaveLength(15);
  await load(1);
  expect(getIds()).toEqual(first);
});

describe('the form', () => {
  const written = {
    cat_id: 3,
    message: 'Đóng cửa sớm lúc 21 giờ.',
    is_pin: 0,
    room_id: 'r1',
    room_name: 'Quán',
  } as const;
  const messageOf = (id: number) =>
    selectors.getAnnouncementList(store.getState())?.find(one => one.id === id)?.message;

  beforeEach(() => navigation.push('', { id: 'form', name: 'ANNOUNCEMENT_FORM' }));

  test('closes once sent, and later changes affect the right row, even if it has moved', async () => {
    store.dispatch(actions.sendAnnouncementFormRequest(written));
    await waitFor(() => expect(shownScreens()).toEqual(['INTRO']));
    await load(1);
    const [newest, second, ...others] = getIds() ?? [];
    expect(second).toBe(900);

    // Announcement 900 is now at index 1, behind the new one, but both changes still pass index 0.
    // They only reach the right row if it is found by its id.
    const changed = { ...written, id: 900, message: 'Họp lúc 9 giờ.', announcementIndexInList: 0 };
    store.dispatch(actions.sendAnnouncementFormRequest(changed));
    await waitFor(() => expect(messageOf(900)).toBe('Họp lúc 9 giờ.'));
    store.dispatch(actions.deleteAnnouncementRequest({ id: 900, announcementIndexInList: 0 }));
    await waitFor(() => expect(getIds()).toEqual([newest, ...others]));
  });

  test('stays open when it is refused, and when a demo account may not send it', async () => {
    await service.next('POST message/message-add', { body: { error_code: 5, message: 'Tin quá dài' } });
    store.dispatch(actions.sendAnnouncementFormRequest(written));
    await waitFor(() => expect(getShown().overlays).toMatchObject([{ props: { content: 'Tin quá dài' } }]));
    // Closes the alert of the refusal, so that the next check finds the demo account's alert
    // alone.
    getShown().overlays[0]?.onBack?.();

    store.dispatch(
      actions.setUserOrganization({ organization_id: 1, user_id: 1, shop_id: 1, is_demo_account: '1' }),
    );
    store.dispatch(actions.sendAnnouncementFormRequest(written));
    const notForDemos = { content: 'This feature is accessible only to registered accounts' };
    await waitFor(() => expect(getShown().overlays).toMatchObject([{ props: notForDemos }]));
    // The one call is the refused one from above. The attempt of the demo account must not reach
    // the service.
    const sent = (await service.calls()).filter(({ call }) => call === 'POST message/message-add');
    expect(sent).toHaveLength(1);
    expect(shownScreens()).toEqual(['INTRO', 'ANNOUNCEMENT_FORM']);
  });
});
