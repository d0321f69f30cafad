import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PageSource } from './page';

export interface WebPageHandle {
  /** Sends a message to the page's script. */
  send(message: object): void;
}

/** A page that is isolated from the app. By default, its links open in the browser. */
export interface WebPageProps extends PageSource {
  readonly ref?: Ref<WebPageHandle>;
  /** Tells screen readers what the page contains. */
  readonly title: string;
  readonly onMessage: (message: unknown) => void;
  /** The page was left for another, or the phone has ended it. It starts again with the same HTML and script. */
  readonly onRestart?: () => void;
  readonly scrollEnabled?: boolean;
  /** Gives the page the focus once it has loaded. On phones, the page can take it by itself. */
  readonly takesFocus?: boolean;
  /** Opens links in place of the page. Phones only: most sites refuse to be shown within another page. */
  readonly followsLinks?: boolean;
  /** Called with the address that such a link has led to, and with none back on the page itself. */
  readonly onVisit?: (url?: string) => void;
  readonly style?: StyleProp<ViewStyle>;
}
