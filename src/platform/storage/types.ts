/** Keeps small texts across restarts. */
export interface Storage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  /** Calls the listener when another tab has written the item. Phones have no tabs. */
  onOtherTab?(key: string, listener: () => void): void;
}
