import type { ReactNode } from 'react';
import type { ViewInstance } from 'react-native';

/** A place in the window. */
export interface Point {
  readonly x: number;
  readonly y: number;
}

export type ArrowKey = 'ArrowLeft' | 'ArrowRight' | 'ArrowUp' | 'ArrowDown';

/**
 * Something that can be dragged: with a finger after a long press, with the mouse at once, and by keyboard: the space
 * bar lifts it and lets it go again, the arrows move it and Escape puts it back. A press is left to the child.
 */
export interface GripProps {
  /** Tells those who can't see the board which keys move it. */
  readonly hint: string;
  /** Without a point, it is moved by keyboard. */
  readonly onLift: (at?: Point) => void;
  readonly onMove: (to: Point) => void;
  readonly onStep: (key: ArrowKey) => void;
  readonly onDrop: (isWanted: boolean) => void;
  readonly children: ReactNode;
}

/** Gives the focus to the child of the grip in this view, after a move by keyboard. */
export type FocusGrip = (view: ViewInstance) => void;

/** Whether lists must not scroll by touch while something is dragged over them. */
export type HoldsLists = boolean;
