export interface SystemDialog {
  title?: string;
  message?: string;
  /** Presses a button by its text. */
  press(text: string): Promise<void>;
}

/** What is the phone's own and outlives a run of the app: its disk, its line, and what the app asked of it. */
export class Phone {
  readonly records = new Map<string, string>();
  readonly secrets = new Map<string, string>();
  /** By their paths. */
  readonly files = new Map<string, Buffer>();
  isOnline = true;
  mayLocate = true;
  /** The link that started the app. */
  link: string | null = null;

  isForeground = true;
  statusBar = 'default';
  readonly dialogs: SystemDialog[] = [];
  readonly openedAddresses: string[] = [];
  readonly sharedTexts: string[] = [];
  /** What a developer should hear of: errors, warnings, calls without an answer, pictures that aren't there. */
  readonly faults = new Set<string>();

  constructor(
    /** Where the agency's services are in this run. */
    readonly services: string,
    /** A build that complains of its toolkit's misuse, and loads its pictures from the developer's machine. */
    readonly isDevelopment = false,
  ) {}

  get network() {
    return { type: this.isOnline ? 'WIFI' : 'NONE', isConnected: this.isOnline, isInternetReachable: this.isOnline };
  }
}

/** What native modules answer, by their names and calls. */
export type Answers = Record<string, Record<string, unknown>>;
