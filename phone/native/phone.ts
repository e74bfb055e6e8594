export interface SystemDialog {
  title?: string;
  message?: string;
  /** Presses a button by its text. */
  press(text: string): Promise<void>;
}

/** Parts of the phone that outlive a run of the app: its storage, its connection, and what the app asked of it. */
export class Phone {
  readonly records = new Map<string, string>();
  readonly secrets = new Map<string, string>();
  /** Files by their paths. */
  readonly files = new Map<string, Buffer>();
  isOnline = true;
  mayLocate = true;
  /** Whether fingers, from the next start on, work as on an iPhone. */
  hasIPhoneTouches = false;
  /** Link that started the app. */
  link: string | null = null;

  isForeground = true;
  statusBar = 'default';
  readonly dialogs: SystemDialog[] = [];
  readonly openedAddresses: string[] = [];
  readonly sharedTexts: string[] = [];
  /** Faults to report: errors, warnings, calls without an answer, missing pictures. */
  readonly faults = new Set<string>();

  constructor(
    /** Address of the agency's services in this run. */
    readonly services: string,
    /** A development build warns of misuse of its toolkit, and loads its pictures from the developer's machine. */
    readonly isDevelopment = false,
  ) {}

  get network() {
    return { type: this.isOnline ? 'WIFI' : 'NONE', isConnected: this.isOnline, isInternetReachable: this.isOnline };
  }
}

/** Answers of native modules, by their names and calls. */
export type Answers = Record<string, Record<string, unknown>>;
