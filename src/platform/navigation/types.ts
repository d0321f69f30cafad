import type { ComponentType, ReactNode } from 'react';

export interface TopBarButton {
  readonly id: string;
  readonly label: string;
  readonly icon?: ReactNode;
  readonly disabled?: boolean;
}

export interface TopBar {
  readonly visible?: boolean;
  readonly title?: ReactNode;
  /** Lets the bar and the screen below it look like one. */
  readonly borderless?: boolean;
  /** False hides the way back that a pushed screen has by itself. */
  readonly backButton?: boolean;
  readonly leftButtons?: readonly TopBarButton[];
  readonly rightButtons?: readonly TopBarButton[];
}

export interface Options {
  readonly topBar?: TopBar;
  /** Of a home tab: its name and drawing in the tab bar, and the count upon it. */
  readonly tab?: { readonly label: string; readonly icon: (color: string) => ReactNode };
  readonly badge?: string;
  /** What the back key does in place of closing the screen, for one that must ask first. */
  readonly onBack?: () => void;
}

/** One shown screen: the id is its own, the name says which registered screen it is. */
export interface Layout {
  readonly id: string;
  readonly name: string;
  readonly props?: object;
  readonly options?: Options;
}

export interface Overlay extends Layout {
  /** What the back key does while the overlay is on top; without it the key is swallowed. */
  readonly onBack?: () => void;
  /** Milliseconds before what lies below is dimmed, so that a short wait doesn't flash. */
  readonly dimAfter?: number;
}

export type Root = { readonly stack: readonly Layout[] } | { readonly tabs: readonly Layout[] };

/** What lies on the root stack, from the bottom up. Only a modal has a stack of its own. */
export type Entry =
  | { readonly kind: 'screen'; readonly id: string }
  | {
      readonly kind: 'tabs';
      readonly id: string;
      readonly tabs: readonly string[];
      readonly selected: number;
    }
  | { readonly kind: 'modal'; readonly id: string; readonly screens: readonly string[] };

export type Command = 'setRoot' | 'push' | 'pop' | 'popTo' | 'popToRoot' | 'showModal' | 'dismissModal';

export type NavigationEvent =
  | { readonly type: 'launched' }
  | { readonly type: 'command'; readonly name: Command; readonly layout?: Layout; readonly id?: string }
  | { readonly type: 'willAppear' | 'didAppear'; readonly id: string; readonly name: string }
  | { readonly type: 'popped' | 'modalDismissed'; readonly id: string }
  | { readonly type: 'tabSelected'; readonly index: number }
  | { readonly type: 'buttonPressed'; readonly id: string; readonly button: string };

export interface ScreenFrameProps {
  readonly id: string;
  readonly name: string;
  readonly options: Options;
  readonly canGoBack: boolean;
  readonly isModal: boolean;
  readonly children: ReactNode;
}

export interface TabBarProps {
  readonly tabs: readonly Layout[];
  readonly selected: number;
  readonly onSelect: (index: number) => void;
}

/**
 * What the hosts draw around screens; it comes from outside, for it knows texts and colours.
 * The hosts themselves dim what lies beneath a modal or an overlay, over the whole window.
 */
export interface Frames {
  /** Around every screen: texts, rights, top bar, safe area. */
  readonly Screen: ComponentType<ScreenFrameProps>;
  /** Around every overlay. */
  readonly Overlay: ComponentType<{ readonly children: ReactNode }>;
  readonly TabBar: ComponentType<TabBarProps>;
  /** In place of a screen that is being fetched, or could not be. */
  readonly Loading: ComponentType;
  readonly Failed: ComponentType<{ readonly retry: () => void; readonly leave?: () => void }>;
}
