/*
 * Tests what a user meets before signing in, and the screen that asks for notifications. The first
 * part opens the introduction and follows its buttons to joining a team, making a workplace or
 * signing in. The second part replaces the calls to the system with mocks and plays the user's
 * return to the app by calling the screen's own listener. These mocks are shared by its tests, so
 * their calls are cleared before each screen opens.
 */
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Platform } from 'react-native';
import { App } from '@/app/App';
import { registerScreens } from '@/app/screens';
import { links } from '@/platform/links';
import { loadScreen } from '@/platform/navigation';
import { push } from '@/platform/notifications/push';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { storage } from '@/platform/storage';
import { back, gotoRoute } from '@/services/navigation';
import { useStandIn } from '../../../tests/standIn';
import { openedScreen, registerBlank, startApp } from '../../../tests/startApp';

useStandIn();
const user = userEvent.setup();

beforeAll(async () => {
  registerScreens();
  await Promise.all(['INTRO', 'JOIN_YOUR_TEAM', 'PERMISSION_ASKING'].map(loadScreen));
});

/**
 * `kept` is what the device has stored before the app starts, such as the chosen language.
 */
async function openIntro(kept: Readonly<Record<string, string>> = {}) {
  render(<App store={await startApp({ kept })} />);
  await screen.findAllByRole('tab');
}

const press = (name: string) => user.press(screen.getByRole('button', { name }));

test('who wants to join a team is told of the invitation, and led to the mail app', async () => {
  // Fails as on a phone without a mail app; the screen has to stay open all the same.
  const openMailApp = jest
    .spyOn(links, 'openMailApp')
    .mockRejectedValue(new Error('No mail app is installed'));
  await openIntro();
  await press('Join team on Hoxly');
  expect(await screen.findByRole('heading', { name: 'Join your team' })).toBeTruthy();
  await press('Open Email App');
  expect(openMailApp).toHaveBeenCalled();
  expect(openedScreen().name).toBe('JOIN_YOUR_TEAM');
});

test('the dots follow the slides', async () => {
  await openIntro();
  // Tests have no real layout, so the slides must be told their width. At 390 each, an offset of 4
  // * 390 stands for the fifth slide.
  fireEvent(screen.UNSAFE_getByProps({ pagingEnabled: true }), 'layout', {
    nativeEvent: { layout: { width: 390, height: 600 } },
  });
  const slide = screen.getByText('100% digitized documents');
  fireEvent.scroll(slide, { nativeEvent: { contentOffset: { x: 4 * 390 } } });
  expect(screen.getByRole('tab', { selected: true, name: '100% digitized documents' })).toBeTruthy();
});

describe('the way on', () => {
  // Blank screens are enough here, as the tests look at just the name and props of what was
  // opened.
  beforeAll(() => registerBlank('INPUT_PHONE_EMAIL', 'SIGNUP_WITH_OPTIONS'));

  // The language decides the way: English leads to a choice of sign-up options, Vietnamese
  // straight to signing up by email.
  test.each([
    ['en', 'Create workplace on Hoxly', { name: 'SIGNUP_WITH_OPTIONS', props: {} }],
    [
      'vi',
      'Tạo doanh nghiệp trên Hoxly',
      { name: 'INPUT_PHONE_EMAIL', props: { mode: 'signup', defautl_sign_type: 'email' } },
    ],
  ])('a workplace is made the way of the language "%s"', async (MANUAL_LOCALE, label, way) => {
    await openIntro({ MANUAL_LOCALE });
    await press(label);
    expect(openedScreen()).toEqual(way);
  });

  test('who has an account gets to it', async () => {
    await openIntro();
    await user.press(screen.getByText(/Have an account/));
    expect(openedScreen()).toEqual({ name: 'INPUT_PHONE_EMAIL', props: { type: 'replace' } });
  });
});

describe('asked for notifications', () => {
  const askPermission = jest.spyOn(push, 'askPermission').mockResolvedValue();
  const openAppSettings = jest.spyOn(links, 'openAppSettings').mockResolvedValue();
  const checkNotifications = jest.spyOn(permissions, 'checkNotifications');
  // Goes back as a caller would, so that the tests can see the screen close.
  const onFinish = jest.fn(() => back());
  // Stands for the user's return from the system's dialog or settings; `open` puts the screen's
  // listener here.
  let returnToApp = (_: AppStateStatus) => {};

  async function open(status: PermissionStatus) {
    await openIntro();
    // This forgets the calls of earlier tests and of the app's start, but keeps the mocked
    // results.
    jest.clearAllMocks();
    checkNotifications.mockResolvedValue(status);
    // Watched from here on, after the introduction has opened, so that the last listener added is
    // the one of the screen under test.
    const listen = jest.spyOn(AppState, 'addEventListener');
    act(() => gotoRoute('PERMISSION_ASKING', { onFinish, onSkip: back }));
    await screen.findByText('Allow Notifications');
    returnToApp = listen.mock.lastCall?.[1] ?? returnToApp;
  }

  // A denied permission can still be asked for, and that is noted in the storage. A blocked one
  // can be changed only in the settings, and nothing is noted.
  test.each([
    ['denied', askPermission, '1'],
    ['blocked', openAppSettings, null],
  ] as const)('a user whose permission is %s can still give it', async (status, way, noted) => {
    await open(status);
    await press('Allow Notifications');
    expect(way).toHaveBeenCalledTimes(1);
    expect(await storage.getItem('REQUEST_NOTIFICATION_PERMISSION')).toBe(noted);

    // Coming back without having given the permission must leave the screen open.
    await act(async () => returnToApp('active'));
    expect(openedScreen().name).toBe('PERMISSION_ASKING');

    checkNotifications.mockResolvedValue('granted');
    // Two returns in quick succession must still report the result once, or going back twice could
    // close more than this screen.
    await act(async () => {
      returnToApp('active');
      returnToApp('active');
    });
    expect(onFinish.mock.calls).toEqual([['granted']]);
    await waitFor(() => expect(openedScreen().name).toBe('INTRO'));
  });

  test('iPhones ask at once whoever goes on, and then leave them alone', async () => {
    // The replaced value holds for the whole process, so it is restored at the end for the tests
    // that follow.
    const system = jest.replaceProperty(Platform, 'OS', 'ios');
    await openIntro();
    jest.clearAllMocks();
    checkNotifications.mockResolvedValue('denied');
    act(() => gotoRoute('PERMISSION_ASKING', { onFinish, onSkip: back }));
    await press('Continue');
    expect(askPermission).toHaveBeenCalledTimes(1);
    // The permission is still denied, yet the screen closes after asking once, unlike in the test
    // above.
    await waitFor(() => expect(openedScreen().name).toBe('INTRO'));
    system.restore();
  });

  test('a user may skip it', async () => {
    await open('denied');
    await press('Skip');
    expect(openedScreen().name).toBe('INTRO');
    // Skipping has a callback of its own, so the caller doesn't take it for an answer.
    expect(onFinish).not.toHaveBeenCalled();
  });
});
