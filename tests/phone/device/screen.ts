import { keepCopies } from './disk';
import { crash, later } from './time';

/** A view as React hands it over. Never changed once it is drawn: what changes is replaced. */
export interface View {
  readonly tag: number;
  readonly name: string;
  /** By which React knows the view when something happens to it. */
  readonly handle: unknown;
  readonly props: Readonly<Record<string, unknown>>;
  readonly children: View[];
}
type Props = View['props'];
type Handler = (handle: unknown, type: string, event: object) => void;

const ORDINARY = 16;
const AT_ONCE = 1;
export const WINDOW = { width: 360, height: 800 };

let shown: readonly View[] = [];
const newest = new Map<number, View>();
const parents = new Map<number, View>();
const laidOut = new Map<number, string>();
let handler: Handler = () => {};
let priority = ORDINARY;

export const everyView = () => shown;
export const parentOf = ({ tag }: View) => parents.get(tag);
export const newestOf = (view: View) => newest.get(view.tag) ?? view;

export function forgetViews() {
  shown = [];
  for (const known of [newest, parents, laidOut]) known.clear();
}

/** Tells React what happened to a view. */
export function send(view: View, type: string, event: object = {}) {
  priority = /Layout|Scroll|Load/.test(type) ? ORDINARY : AT_ONCE;
  try {
    handler(view.handle, type, event);
  } catch (error) {
    crash(error);
  } finally {
    priority = ORDINARY;
  }
}

const isNumber = (value: unknown): value is number => typeof value === 'number';
const isFilling = ({ name, props: { flex, flexGrow, position, bottom } }: View) =>
  /Scroll|Screen|Modal/.test(name) || !!flex || !!flexGrow || (position === 'absolute' && bottom === 0);

const heights = new WeakMap<View, number>();

/** As high as its lines. */
function heightOf(view: View): number {
  const known = heights.get(view);
  if (known !== undefined) return known;
  const lines = view.children.reduce((sum, child) => sum + heightOf(child), 0);
  const height = isNumber(view.props.height) ? view.props.height : Math.max(20, lines);
  heights.set(view, height);
  return height;
}

/** There is no layout: what fills its place is as large as the window, and all else as wide. */
export function frameOf(view: View) {
  const { left, top, width, height } = view.props;
  return {
    x: isNumber(left) ? left : 0,
    y: isNumber(top) ? top : 0,
    width: isNumber(width) ? width : WINDOW.width,
    height: isFilling(view) && !isNumber(height) ? WINDOW.height : heightOf(newestOf(view)),
  };
}

function tellLayout(view: View) {
  if (newest.get(view.tag) !== view) return;
  const layout = frameOf(view);
  const text = JSON.stringify(layout);
  if (laidOut.get(view.tag) === text) return;
  laidOut.set(view.tag, text);
  send(view, 'topLayout', { layout, target: view.tag });
}

/** What the system reports once a view is there. */
const arrivals: readonly (readonly [RegExp, string])[] = [
  [/ExpoCamera/, 'topCameraReady'],
  [/Image/, 'topLoad'],
];
function tellArrival(view: View) {
  if (/ExpoImage$/.test(view.name)) keepCopies(view.props);
  const event = arrivals.find(([name]) => name.test(view.name))?.[1];
  if (event) later(() => send(view, event, { source: { width: 300, height: 400, url: '' } }));
}

function forget(view: View) {
  for (const known of [newest, parents, laidOut]) known.delete(view.tag);
  view.children.forEach(forget);
}

function replace(before: readonly View[], views: readonly View[], parent?: View) {
  const kept = new Set(views.map(({ tag }) => tag));
  for (const view of before) if (!kept.has(view.tag)) forget(view);
  for (const view of views) draw(view, parent);
}

function draw(view: View, parent?: View) {
  const before = newest.get(view.tag);
  if (parent) parents.set(view.tag, parent);
  // React reuses what hasn't changed, so whole branches can be skipped.
  if (before === view) return;
  newest.set(view.tag, view);
  replace(before?.children ?? [], view.children, view);
  if (!before) tellArrival(view);
  if (view.props.onLayout || /Scroll/.test(view.name)) later(() => tellLayout(view));
}

/** What the system's own views can't take: it ends the app, or shows nothing. */
export const refused = new Set<string>();
const hasNoNumber = (value: unknown): boolean =>
  Number.isNaN(value) || (Array.isArray(value) && value.some(hasNoNumber));

function merge(name: string, props: Props, changes: Props | null) {
  const changed = Object.entries(changes ?? {});
  for (const [key, value] of changed) if (hasNoNumber(value)) refused.add(`${name} with ${key}: ${value}`);
  return Object.fromEntries(Object.entries({ ...props, ...changes }).filter(([, value]) => value !== null));
}

const clone = (view: View, changes: Props | null, children: View[]) => ({
  ...view,
  props: changes ? merge(view.name, view.props, changes) : view.props,
  children,
});

/** What React Native's renderer calls. */
export const renderer = {
  createNode: (tag: number, name: string, _: number, props: Props, handle: unknown): View => ({
    tag,
    name,
    handle,
    props: merge(name, {}, props),
    children: [],
  }),
  cloneNodeWithNewChildren: (view: View) => clone(view, null, []),
  cloneNodeWithNewProps: (view: View, changes: Props) => clone(view, changes, view.children),
  cloneNodeWithNewChildrenAndProps: (view: View, changes: Props) => clone(view, changes, []),
  createChildSet: (): View[] => [],
  appendChild(parent: View, child: View) {
    if (child.name === 'RCTRawText' && !/Text/.test(parent.name))
      refused.add(`${parent.name} with the bare text "${child.props.text}"`);
    parent.children.push(child);
    return parent;
  },
  appendChildToSet: (views: View[], child: View) => void views.push(child),
  completeRoot(_: number, views: readonly View[]) {
    replace(shown, views);
    shown = views;
  },
  dispatchCommand(view: View, command: string) {
    if (command === 'focus') later(() => send(view, 'topFocus'));
    if (command === 'blur') later(() => send(view, 'topBlur'));
  },
  registerEventHandler(given: Handler) {
    handler = given;
  },
  unstable_getCurrentEventPriority: () => priority,
  unstable_DefaultEventPriority: ORDINARY,
  unstable_DiscreteEventPriority: AT_ONCE,
  unstable_ContinuousEventPriority: 4,
  unstable_IdleEventPriority: 5,
};
