import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PageSource } from './page';

export interface WebPageHandle {
  /** What the page's script hears. */
  send(message: object): void;
}

/** A page that runs apart from the app and reaches nothing of it. The links in it lead to the browser. */
export interface WebPageProps extends PageSource {
  readonly ref?: Ref<WebPageHandle>;
  /** What the page holds, for screen readers. */
  readonly title: string;
  readonly onMessage: (message: unknown) => void;
  readonly scrollEnabled?: boolean;
  /** Opens links in its own place, on phones only: most sites refuse to show within another page. */
  readonly followsLinks?: boolean;
  readonly style?: StyleProp<ViewStyle>;
}
