import { everyView, send, type View } from './device/screen';
import { crashes, pass, run } from './device/time';

type Name = string | RegExp;

const isHidden = ({ props }: View) =>
  props.importantForAccessibility === 'no-hide-descendants' ||
  props.accessibilityElementsHidden === true ||
  props.display === 'none';

/** Pages below the topmost one are still there, but covered. */
const shownIn = ({ name, children }: View) => (name === 'RNSScreenStack' ? children.slice(-1) : children);
const within = (view: View): readonly View[] =>
  isHidden(view) ? [] : [view, ...shownIn(view).flatMap(within)];

const isText = ({ name }: View) => /Text$/.test(name);
const isField = ({ name }: View) => /TextInput/.test(name);

const textOf = (view: View): string =>
  view.name === 'RCTRawText'
    ? String(view.props.text)
    : view.children.map(textOf).join(isText(view) ? '' : ' ');

export interface Control {
  readonly view: View;
  readonly role: string;
  readonly name: string;
}

function toControl(view: View): Control {
  const { role, accessibilityRole, accessibilityLabel, placeholder } = view.props;
  const text = textOf(view).replace(/\s+/g, ' ').trim();
  return {
    view,
    role: String(role ?? accessibilityRole ?? (isField(view) ? 'textbox' : '')),
    name: String(accessibilityLabel ?? (text || placeholder || '')),
  };
}

const isUsable = ({ view, role }: Control) => {
  const { disabled } = (view.props.accessibilityState ?? {}) as { readonly disabled?: boolean };
  return /^(button|tab|link|checkbox|radio|switch|menuitem|textbox)$/.test(role) && !disabled;
};

/** All that can be used on the screen. */
export const controls = () => everyView().flatMap(within).map(toControl).filter(isUsable);

function read(view: View): readonly string[] {
  if (isHidden(view)) return [];
  if (isField(view)) return [`[${view.props.text ?? ''}]`];
  return isText(view) ? [textOf(view).replaceAll('\u00a0', ' ')] : shownIn(view).flatMap(read);
}
export const texts = () => everyView().flatMap(read).filter(Boolean);

/** The headings, or the first texts of screens without any. */
export function titleOfScreen() {
  const headings = everyView()
    .flatMap(within)
    .map(toControl)
    .filter(({ role, name }) => role === 'heading' && name);
  const words = headings.length ? headings.map(({ name }) => name) : texts();
  return words.slice(0, 2).join(' / ').replace(/\d+/g, '#').slice(0, 80);
}

const fits = (text: string, name: Name) => (typeof name === 'string' ? text === name : name.test(text));

const PATIENCE_MS = 15_000;
const STEP_MS = 100;

async function until<T>(find: () => T | undefined, what: string): Promise<T> {
  for (let waited = 0; waited < PATIENCE_MS; waited += STEP_MS) {
    await pass(STEP_MS);
    if (crashes.length) throw new Error(`The app has ended: ${crashes.join('\n')}`);
    const found = find();
    if (found) return found;
  }
  const names = controls().map(({ role, name }) => `${role} "${name}"`);
  throw new Error(`${what}\n  texts: ${texts().join(' | ')}\n  controls: ${names.join(', ')}`);
}

export const see = (text: Name) =>
  until(() => texts().some(one => fits(one, text)) || undefined, `${text} can't be seen`);
export const seeNo = (text: Name) =>
  until(() => !texts().some(one => fits(one, text)) || undefined, `${text} can still be seen`);

let touches = 0;
export async function touch({ view }: Control) {
  // Two touches at one place may count as one.
  const place = { pageX: 20 + (++touches % 10) * 30, pageY: 10 };
  const finger = { ...place, target: view.tag, identifier: 0, locationX: 5, locationY: 5 };
  const event = (down: readonly object[]) => ({ ...finger, touches: down, changedTouches: [finger] });
  await run(() => send(view, 'topTouchStart', event([finger])));
  await pass(80);
  await run(() => send(view, 'topTouchEnd', event([])));
  await pass(400);
}

const find = (name: Name, wanted: string) =>
  until(
    () => controls().findLast(one => one.role === wanted && fits(one.name, name)),
    `There is no ${wanted} "${name}"`,
  );

export const press = async (name: Name, role = 'button') => touch(await find(name, role));

export async function typeInto({ view }: Control, text: string) {
  await run(() => send(view, 'topFocus'));
  await run(() => send(view, 'topChange', { text, eventCount: ++touches, target: view.tag }));
  await pass(50);
}
export const type = async (name: Name, text: string) => typeInto(await find(name, 'textbox'), text);
