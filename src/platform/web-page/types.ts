import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPageHandle {
  stop(): void;
  runScript(script: string): void;
}

export interface WebPageProps {
  address?: string;
  /** HTML to show in place of an address. */
  html?: string;
  /**
   * Every address that the page goes to. A browser tells only those of the app's own origin; a page of another one
   * can tell its own by posting `{ pageAddress }` to its parent.
   */
  onNavigate?(address: string): void;
  onMessage?(text: string): void;
  /** False where the app's own page scrolls. */
  scrollEnabled?: boolean;
  /** For an address that holds a secret: neither cache, history, form data nor log keeps anything of the page. */
  isPrivate?: boolean;
  /** Runs in each page once it has loaded. */
  script?: string;
  ref?: Ref<WebPageHandle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
