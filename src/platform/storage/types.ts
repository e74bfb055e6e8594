/** Small texts that survive a restart. */
export interface Storage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  /** Calls when another tab has written the item. A phone has no tabs. */
  onOtherTab?(key: string, listener: () => void): void;
}
