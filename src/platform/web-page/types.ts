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
   * Called with every address that the page goes to. Browsers only report those of the app's own origin; a page of
   * another one can report its own by posting `{ pageAddress }` to its parent.
   */
  onNavigate?(address: string): void;
  onMessage?(text: string): void;
  /** False where the page around it scrolls. */
  scrollEnabled?: boolean;
  /** For an address that holds a secret: nothing of the page is kept in cache, history, form data or log. */
  isPrivate?: boolean;
  /** For a page that must not be asked for again, such as a bank's. */
  loadsOnce?: boolean;
  /** For a player of films, which starts at once: the web site that shows it. Video services refuse others. */
  playerOf?: string;
  /** Script that runs in each page once it has loaded. */
  script?: string;
  ref?: Ref<WebPageHandle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
