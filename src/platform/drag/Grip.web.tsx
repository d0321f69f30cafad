/*
 * Turns presses and keys on one wrapped child into lift, move, step and drop calls. A pointer
 * press hands over to listeners on the window, which report until the press ends; the keyboard
 * path keeps its own flag, `byKey`. On both paths a drop is reported only after a lift. The record
 * of the last press outlives it, because the click that the browser sends afterwards must still be
 * recognised as the end of a drag.
 */
import { type CSSProperties, useEffect, useEffectEvent, useRef } from 'react';
import type { ArrowKey, FocusGrip, GripProps, HoldsLists, Point } from './Grip.types';

export type { ArrowKey, Point } from './Grip.types';

/** A prevented touch doesn't scroll anyway. */
export const holdsLists: HoldsLists = false;

/**
 * Takes the first grip inside the view and focuses its direct child, since the wrapper itself
 * can't have the focus.
 */
export const focusGrip: FocusGrip = view =>
  (view as unknown as HTMLElement).querySelector<HTMLElement>('[data-grip] > *')?.focus();

const HOLD_MS = 300;
const SLACK = 6;

const pointOf = ({ clientX, clientY }: MouseEvent): Point => ({ x: clientX, y: clientY });
const isArrow = (key: string): key is ArrowKey => /^Arrow(Left|Right|Up|Down)$/.test(key);

/** What follows a press until it ends. It listens to the window, as the list may take the element away. */
function followPointer(
  down: PointerEvent,
  { onLift, onMove, onDrop }: Pick<GripProps, 'onLift' | 'onMove' | 'onDrop'>,
) {
  const from = pointOf(down);
  const ending = new AbortController();
  const { signal } = ending;
  let isLifted = false;
  const lift = () => {
    isLifted = true;
    onLift(from);
  };
  // A mouse gets no timer, and `move` takes that as leave to lift as soon as the slack is passed.
  // Other pointers must rest for 300 ms.
  const timer = down.pointerType === 'mouse' ? undefined : setTimeout(lift, HOLD_MS);
  // Aborting removes all four window listeners at once, so a press can't end twice. `isLifted`
  // stays true for the click that follows.
  function end(isWanted: boolean) {
    clearTimeout(timer);
    ending.abort();
    if (isLifted) onDrop(isWanted);
  }
  function move(event: PointerEvent) {
    const to = pointOf(event);
    // A move by 4 and 4 pixels is 5.7 long and still counts as a press; 5 and 4 make 6.4. With a
    // timer running, that means scrolling, so the wait ends without a lift.
    if (!isLifted && Math.hypot(to.x - from.x, to.y - from.y) > SLACK) {
      if (timer !== undefined) return end(false);
      lift();
    }
    if (isLifted) onMove(to);
  }
  function cancel(event: KeyboardEvent) {
    if (event.key !== 'Escape' || !isLifted) return;
    event.preventDefault();
    end(false);
  }
  window.addEventListener('keydown', cancel, { signal, capture: true });
  window.addEventListener('pointermove', move, { signal });
  window.addEventListener('pointerup', () => end(true), { signal });
  window.addEventListener('pointercancel', () => end(false), { signal });
  return { isLifted: () => isLifted, isOver: () => signal.aborted };
}

export function Grip({ hint, children, ...handlers }: GripProps) {
  const grip = useRef<HTMLDivElement>(null);
  const byKey = useRef(false);
  // Effect events call the newest handlers, so the listeners below are added once and still see
  // later props.
  const onLift = useEffectEvent(handlers.onLift);
  const onMove = useEffectEvent(handlers.onMove);
  const onStep = useEffectEvent(handlers.onStep);
  const onDrop = useEffectEvent(handlers.onDrop);

  const press = useEffectEvent((event: KeyboardEvent) => {
    const { key } = event;
    const isHeld = byKey.current;
    // While nothing is held, only the space bar is taken; the other keys go on to the child.
    if (key !== ' ' && !(isHeld && (isArrow(key) || key === 'Enter' || key === 'Escape'))) return;
    event.preventDefault();
    event.stopPropagation();
    // A space bar that is kept down repeats, and would lift and drop in turn. Repeated arrows do
    // count as steps.
    if (event.repeat && !isArrow(key)) return;
    if (isArrow(key)) return onStep(key);
    // Changed before the handler runs: if dropping moves the focus, `leave` finds nothing held and
    // doesn't drop again.
    byKey.current = !isHeld;
    if (isHeld) onDrop(key !== 'Escape');
    else onLift();
  });
  const leave = useEffectEvent(() => {
    if (!byKey.current) return;
    byKey.current = false;
    onDrop(false);
  });

  useEffect(() => {
    const node = grip.current;
    if (!node) return;
    let pointer: ReturnType<typeof followPointer> | undefined;
    const start = (event: PointerEvent) => {
      if (event.isPrimary && event.button === 0)
        pointer = followPointer(event, {
          onLift: at => onLift(at),
          onMove: to => onMove(to),
          onDrop: isWanted => onDrop(isWanted),
        });
    };
    const keep = (event: Event) => {
      if (pointer?.isLifted()) event.preventDefault();
    };
    // A long press also asks for the context menu, so this applies from the start of the press,
    // before anything is lifted.
    const calm = (event: Event) => {
      if (pointer && !pointer.isOver()) event.preventDefault();
    };
    /** The press that ends a drag. Keys press without a pointer. */
    const click = (event: MouseEvent) => {
      if (!pointer?.isLifted() || event.detail === 0) return;
      // Forgotten after one click, so that the next one reaches the child.
      pointer = undefined;
      event.preventDefault();
      event.stopPropagation();
    };
    const listening = new AbortController();
    const { signal } = listening;
    node.addEventListener('pointerdown', start, { signal });
    // Browsers only let a listener stop the scrolling that was there before the touch.
    node.addEventListener('touchmove', keep, { signal, passive: false });
    node.addEventListener('contextmenu', calm, { signal });
    // The browser's own dragging of links and images would cancel the pointer.
    node.addEventListener('dragstart', event => event.preventDefault(), { signal });
    node.addEventListener('click', click, { signal, capture: true });
    node.addEventListener('keydown', event => press(event), { signal, capture: true });
    node.addEventListener('focusout', () => leave(), { signal });
    return () => listening.abort();
  }, []);

  useEffect(() => grip.current?.firstElementChild?.setAttribute('aria-description', hint), [hint]);

  return (
    <div ref={grip} data-grip style={style}>
      {children}
    </div>
  );
}

const style = {
  display: 'flex',
  flexDirection: 'column',
  userSelect: 'none',
  WebkitUserSelect: 'none',
  WebkitTouchCallout: 'none',
} as CSSProperties;
