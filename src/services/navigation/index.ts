import { Platform } from 'react-native';
import { config } from '@/platform/config';
import {
  getShown,
  type Layout,
  loadScreen,
  navigation,
  type Root,
  type TopBar,
  topScreen,
} from '@/platform/navigation';
import type { Privileges } from '@/state';
import { makeRoom } from '../notices';
import { forgetSystemAlert } from '../notices/overlays';
import { notify } from '../reporting/crashReporter';
import { homeTabs } from './homeTabs';
import { modalIds } from './modalIds';

/**
 * The props that each screen takes. Areas add theirs in `features/<area>/props.ts`, shared screens in their own
 * file: `declare module '@/services/navigation' { interface ScreenProps { RULE_DETAIL: { id: Id } } }`
 */
export interface ScreenProps {
  Home: Privileges;
  /** Closes the current screen. */
  pop: object;
  /** Closes what is above the screen named by `componentId`. */
  POP_TO: object;
}

interface RouteOptions {
  /** The screen onto whose stack the new one is pushed, or the screen to close. */
  readonly componentId?: string;
  readonly topBar?: TopBar;
}

export type ScreenId = keyof ScreenProps;

/** What the component of a screen gets. */
export type PropsOf<K extends ScreenId> = ScreenProps[K] & { readonly componentId: string };

type Given<K extends ScreenId> = object extends ScreenProps[K]
  ? [props?: ScreenProps[K] & RouteOptions]
  : [props: ScreenProps[K] & RouteOptions];

const modals: ReadonlySet<string> = new Set(modalIds);
let opened = 0;

export const getComponentId = () => topScreen(getShown()) ?? '';

/** The id of the screen that the user is on, overlays aside; empty before the first. */
export const getCurrentComponent = () => getShown().layouts.get(getComponentId())?.name ?? '';

/** Opens or closes a screen; the id alone decides how. */
export const gotoRoute = <K extends ScreenId>(id: K, ...[props]: Given<K>) => openScreen(id, props);

/** For ids and props that only come together while the app runs: the compiler can't check them. */
export function openScreen(id: ScreenId, props: RouteOptions = {}) {
  try {
    route(id, props);
  } catch (error) {
    notify(error);
    // Without any tabs there would be nothing that the user could press.
    if (id === 'Home') setRoot({ tabs: homeTabs() });
  }
}

function route(id: ScreenId, props: RouteOptions) {
  if (id === 'Home') return setRoot({ tabs: homeTabs(props as Privileges) });
  const target = props.componentId ?? getComponentId();
  if (id === 'pop') return navigation.pop(target);
  if (id === 'POP_TO') {
    if (modals.has(getCurrentComponent())) navigation.dismissModal(getComponentId());
    return navigation.popTo(target);
  }
  if (modals.has(id)) {
    makeRoom();
    return navigation.showModal(layout(id, props, false));
  }
  navigation.push(target, layout(id, props, true));
}

/** Adds a counter to the name, because the same screen can be open more than once. */
function layout(name: ScreenId, given: RouteOptions, visible: boolean): Layout {
  const { componentId: _, topBar, ...props } = given;
  return { id: `${name}-${++opened}`, name, props, options: { topBar: { visible, ...topBar } } };
}

function setRoot(root: Root) {
  forgetSystemAlert();
  // Start loading the first screen while the host is still getting ready to draw it.
  const first = 'stack' in root ? root.stack.at(-1) : root.tabs[0];
  if (first) void loadScreen(first.name);
  navigation.setRoot(root);
}

/** Removes all screens, so that none of them can send a request before the next root opens. */
export const closeScreens = () => setRoot({ stack: [] });

/** Can be used directly as a press handler: an argument that isn't a text is ignored. */
export const back = (componentId?: unknown) =>
  gotoRoute('pop', typeof componentId === 'string' ? { componentId } : {});

/** Closes a screen as its arrow and the back key do: one that would lose what was entered asks first. */
export function leaveScreen(componentId = getComponentId()) {
  const { onBack } = getShown().layouts.get(componentId)?.options ?? {};
  if (onBack) onBack();
  else back(componentId);
}

/** Opens the first screen for someone who has never signed in on this device. */
export function gotoIntro() {
  if (config.SHOP_USERNAME && Platform.OS === 'ios')
    return setRoot({ stack: [layout('PERMISSION_ASKING', {}, false)] });
  if (config.SHOP_USERNAME) return gotoPhoneInput();
  setRoot({ stack: [layout('INTRO', {}, false)] });
}

/** Opens the sign-in screen on top of the introduction, so that going back leads there. */
export function gotoPhoneInput(props: object = {}) {
  const under = layout('INTRO', props, false);
  const entry = layout('INPUT_PHONE_EMAIL', props, true);
  setRoot({ stack: [under, entry] });
}
