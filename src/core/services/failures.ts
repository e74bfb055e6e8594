export const apiMessage = 'API Msg: ';
export const apiMessageList = 'API Msg List: ';
export const appMessage = 'App Msg: ';

/** One text of the server, several of them, or a text of the app's own. */
export type FailureKind = 'api' | 'apiList' | 'app';

const prefixes: Record<FailureKind, string> = { api: apiMessage, apiList: apiMessageList, app: appMessage };

/** A failure whose texts are meant for the traveller. Its message carries them behind the prefix of its kind. */
export class Failure extends Error {
  readonly kind: FailureKind;
  readonly texts: string[];
  constructor(kind: FailureKind, ...texts: string[]) {
    super(prefixes[kind] + texts.join(' - '));
    this.name = 'Failure';
    this.kind = kind;
    this.texts = texts;
  }
}

/** The server broke down during a call, and may have carried it out all the same. */
export class ServerFault extends Failure {}

/** The member's session was over before the call was looked at. */
export class SessionEnded extends Failure {}

/** Whether the server refused the call. After any other failure it may have been carried out. */
export const isRefusal = (failure: unknown): failure is Failure =>
  failure instanceof Failure && !(failure instanceof ServerFault || failure instanceof SessionEnded);

export const unexpectedText = 'Beklenmedik bir hata oluştu.';
