import { setTimeout as pause } from 'node:timers/promises';

import type { Services } from '../local-services/remote';
import type { Phone } from './native/phone';
import { RunningApp, type Prepared } from './native/running-app';
import { textIn } from './screen/nodes';
import type { View } from './screen/screen';

/** Roads through one area of the app, by the names used in the results. */
export type Roads = Record<string, Road>;
export type Road = (traveller: Traveller) => Promise<void>;

interface Start {
  link?: string;
  isOnline?: boolean;
}

const patienceMs = 8000;
const glanceMs = 30;

const INVITATION = 'sign-up-invitation-close-button';

/** A traveller with a phone. Each step waits until it is possible, and fails when it takes too long. */
export class Traveller {
  readonly steps: string[] = [];
  /** Notes that are printed with the result. */
  readonly notes: string[] = [];
  private app?: RunningApp;

  constructor(
    readonly phone: Phone,
    private readonly prepared: Prepared,
    readonly services: Services,
    /** Called just before each step. */
    private readonly onStep: (traveller: Traveller) => void,
  ) {}

  /** Starts the app, perhaps by a link. A later start finds what the phone has kept. */
  open = ({ link, isOnline = true }: Start = {}) =>
    this.step(`open ${link ?? ''}`, async () => {
      this.close();
      Object.assign(this.phone, { link: link ?? null, isOnline, isForeground: true });
      this.app = new RunningApp(this.phone, this.prepared);
    });

  press = (id: string, patience = patienceMs) =>
    this.step(
      `press ${id}`,
      () => this.reach(id, (view) => this.running.finger.press(view), patience),
      () => this.until(id, patience),
    );

  swipe = (id: string, by: { x: number; y: number }) =>
    this.step(`swipe ${id}`, () => this.reach(id, (view) => this.running.finger.swipe(view, by)));
  drag = (id: string, by: { x: number; y: number }) =>
    this.step(`drag ${id}`, () => this.reach(id, (view) => this.running.finger.drag(view, by)));
  pinch = (id: string) => this.step(`pinch ${id}`, () => this.reach(id, (view) => this.running.finger.pinch(view)));
  doubleTap = (id: string) =>
    this.step(`tap ${id} twice`, () => this.reach(id, (view) => this.running.finger.doubleTap(view)));

  /** Replaces the text of a field. */
  type = async (id: string, text: string, patience = patienceMs) => {
    const isOpen = () => this.keyboard.field?.node.props.testID === id;
    if (!isOpen()) await this.press(id, patience);
    await this.step(
      `type "${text}"`,
      () => this.keyboard.write(text),
      () => this.until(isOpen, patience),
    );
  };

  /** Presses a link in a web page. */
  follow = (page: string, url: string) =>
    this.step(`follow ${url}`, async () =>
      this.running.screen.send(await this.until(page), 'topShouldStartLoadWithRequest', { url, lockIdentifier: 1 }),
    );

  /** Presses the back key. */
  back = () => this.step('back', () => this.running.goBack());
  openLink = (link: string) => this.step(`link ${link}`, () => this.running.emit('url', { url: link }));
  toBackground = () => this.step('to the background', () => this.running.moveTo('background'));
  toForeground = () => this.step('to the foreground', () => this.running.moveTo('foreground'));
  loseLine = () => this.step('lose the line', () => this.running.connect(false));
  findLine = () => this.step('find the line', () => this.running.connect(true));

  /** Waits for a view with this test identifier, or for a function to return something true. */
  until = async <Found = View>(wanted: string | (() => Found), patience = patienceMs): Promise<NonNullable<Found>> => {
    const look = typeof wanted === 'string' ? () => this.find(wanted) as Found : wanted;
    for (const end = Date.now() + patience; ; await pause(glanceMs)) {
      const found = look();
      if (found) return found;
      if (Date.now() >= end) throw new Error(`Waited in vain for ${wanted}`);
    }
  };

  /** Waits until this text is on the screen. */
  read = async (words: string) => {
    const isThere = () => this.texts().some((text) => text.includes(words));
    await this.until(isThere).catch(() => Promise.reject(new Error(`"${words}" stands nowhere`)));
  };

  /** Work of the app until this view was drawn for the first time. */
  workUntil = async (id: string) => {
    await this.until(id);
    return this.running.workUntil.get(id)!;
  };

  find = (id: string): View | undefined => this.shown().findLast(({ node }) => node.props.testID === id);
  shown = () => (this.phone.isForeground && this.app?.screen.shown()) || [];
  /** All texts on the screen. */
  texts = () => this.shown().flatMap(({ node }) => (node.name === 'RCTText' && textIn(node)) || []);

  close = () => this.app?.end();

  get keyboard() {
    return this.running.keyboard;
  }

  private get running() {
    if (!this.app) throw new Error('The app is not open yet');
    return this.app;
  }

  /** Waits until nothing lies over the view any more. */
  private async reach(id: string, touch: (view: View) => Promise<void>, patience = patienceMs) {
    for (const end = Date.now() + patience; ; await pause(glanceMs)) {
      try {
        // Guests are invited once a run, which would cover the next press.
        const invitation = id !== INVITATION && this.find(INVITATION);
        if (invitation) await this.running.finger.press(invitation);
        return await touch(await this.until(id, patience));
      } catch (error) {
        if (Date.now() >= end) throw new Error(`${id} can't be pressed: ${(error as Error).message}`);
      }
    }
  }

  private async step(name: string, act: () => Promise<unknown>, isReady?: () => Promise<unknown>) {
    await isReady?.();
    if (this.app) this.onStep(this);
    this.steps.push(name.trim());
    await act();
    // Lets React draw the result.
    await pause(glanceMs);
  }
}
