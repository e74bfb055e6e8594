export interface Links {
  /** The link that launched the app. */
  getLaunchLink(): Promise<string | null>;
  /** Links opened while the app runs. */
  onLink(listener: (address: string) => void): () => void;
  /** Hands an address (web page, "tel:", store page, map) to the system; fails when nothing opens it. */
  openAddress(address: string): Promise<void>;
  /** The app's own page in the phone's settings. */
  openAppSettings(): Promise<void>;
}
