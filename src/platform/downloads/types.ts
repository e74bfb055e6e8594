/** Texts with which the system explains why it asks a second time. */
export interface PermissionWords {
  title: string;
  message: string;
  buttonNeutral: string;
  buttonNegative: string;
  buttonPositive: string;
}

export interface Download {
  address: string;
  fileName: string;
  /** Text of the system's notification. */
  description: string;
}

export interface Downloads {
  /** Whether the app may write into the phone's shared folders. */
  askPermission(words: PermissionWords): Promise<boolean>;
  /** Saves a file among the phone's downloads, or an iPhone's documents. Fails when it doesn't arrive there. */
  save(download: Download): Promise<void>;
}
