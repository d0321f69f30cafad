import type { ComponentType, ReactNode } from 'react';

export interface TopBarButton {
  readonly label: string;
  readonly icon?: ReactNode;
  readonly disabled?: boolean;
  readonly onPress: () => unknown;
}

export interface TopBar {
  readonly visible?: boolean;
  readonly title?: ReactNode;
  /** Makes the bar and the screen below it look like one. */
  readonly borderless?: boolean;
  /** False hides the button that goes back from a pushed screen, or closes a modal. */
  readonly backButton?: boolean;
  readonly leftButtons?: readonly TopBarButton[];
  readonly rightButtons?: readonly TopBarButton[];
}

export interface Options {
  readonly topBar?: TopBar;
  /** For home tabs: the label and the icon in the tab bar, and the number on it. */
  readonly tab?: { readonly label: string; readonly icon: (color: string) => ReactNode };
  readonly badge?: string;
  /** Called instead of closing the screen when the user goes back, for screens that must ask first. */
  readonly onBack?: () => void;
  /** Whether something is entered there that would be lost. */
  readonly isUnsaved?: boolean;
}

/** A screen that is shown. The id is unique; the name says which of the registered screens it is. */
export interface Layout {
  readonly id: string;
  readonly name: string;
  readonly props?: object;
  readonly options?: Options;
}

export interface Overlay extends Layout {
  /** Called when the user goes back while the overlay is on top. Without this, going back does nothing. */
  readonly onBack?: () => void;
  /** Milliseconds before the screen below is dimmed, so that a short wait causes no flash. */
  readonly dimAfter?: number;
  /** Nothing else can be read or pressed, not even while the overlay is still being loaded. */
  readonly isOpaque?: boolean;
}

export type Root = { readonly stack: readonly Layout[] } | { readonly tabs: readonly Layout[] };

/** An entry of the root stack. Only a modal has a stack of its own. */
export type Entry =
  | { readonly kind: 'screen'; readonly id: string }
  | {
      readonly kind: 'tabs';
      readonly id: string;
      readonly tabs: readonly string[];
      readonly selected: number;
    }
  | { readonly kind: 'modal'; readonly id: string; readonly screens: readonly string[] };

type Command = 'setRoot' | 'push' | 'pop' | 'popTo' | 'popToRoot' | 'showModal' | 'dismissModal';

export type NavigationEvent =
  | { readonly type: 'launched' }
  | { readonly type: 'command'; readonly name: Command; readonly layout?: Layout; readonly id?: string }
  | { readonly type: 'willAppear' | 'didAppear'; readonly id: string; readonly name: string }
  | { readonly type: 'popped' | 'modalDismissed'; readonly id: string }
  | { readonly type: 'tabSelected'; readonly index: number };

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
 * What the hosts draw around screens. It is passed to them, because this folder knows neither texts nor
 * colours. The hosts themselves dim what is below a modal or an overlay, over the whole window.
 */
export interface Frames {
  /** Around every screen: texts, rights, top bar, safe area. */
  readonly Screen: ComponentType<ScreenFrameProps>;
  /** Around every overlay. */
  readonly Overlay: ComponentType<{ readonly children: ReactNode }>;
  readonly TabBar: ComponentType<TabBarProps>;
  /**
   * In place of a screen that is being fetched. A page has a background of its own; everything else lies over
   * another screen.
   */
  readonly Loading: ComponentType<{ readonly isPage: boolean }>;
  /** In place of a screen that could not be fetched. */
  readonly Failed: ComponentType<{ readonly retry: () => void; readonly leave?: () => void }>;
}
