import type { Browser } from '@playwright/test';

export const slowDown = 4;
export const phone = { width: 390, height: 844 };

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!;
export const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

interface Answer {
  id?: number;
  result?: unknown;
  error?: { message: string };
}

interface Evaluated<Value> {
  result: { value: Value };
  exceptionDetails?: { exception: { description: string } };
}

type Send = <Result = unknown>(method: string, parameters?: object) => Promise<Result>;

const framesShown = 'disabled-by-default-display.framedisplayed';
const isFrame = ({ name }: { name: string }) => name === 'Display::FrameDisplayed';
const restMs = 3000;

interface Sight {
  id: string;
  /** Scrolls to the element when it is out of sight. */
  isSought?: boolean;
  /** Counts as soon as it is drawn, in reach or not. */
  onlyDrawn?: boolean;
}

/**
 * Runs in the page: resolves once the newest element with this identifier is painted and not covered, with the time on
 * the page's own clock.
 */
function whenThere({ id, isSought, onlyDrawn }: Sight): Promise<number> {
  return new Promise((resolve, reject) => {
    setTimeout(() => reject(new Error(`"${id}" never stood there`)), 60_000);
    function look() {
      const element = [...document.querySelectorAll(`[data-testid="${id}"]`)].at(-1);
      // Reading positions takes time itself, so it waits until there is an element.
      if (!element) return requestAnimationFrame(look);
      const { x, y, width, height } = element.getBoundingClientRect();
      const top = document.elementFromPoint(x + width / 2, Math.min(y + height / 2, innerHeight - 1));
      if (!width || !(onlyDrawn || element.contains(top))) {
        if (isSought) element.scrollIntoView({ block: 'center' });
        return requestAnimationFrame(look);
      }
      // A task requested while a frame is made runs right after that frame, before everything else that waits.
      void scheduler.postTask(() => resolve(performance.now()), { priority: 'user-blocking' });
    }
    requestAnimationFrame(look);
  });
}

/** Runs in the page: resolves as soon as an element gets this identifier, with the time. It is painted a little later. */
function whenPlaced(id: string): Promise<number> {
  return new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      if (!document.querySelector(`[data-testid="${id}"]`)) return;
      observer.disconnect();
      resolve(performance.now());
    });
    observer.observe(document.body, { subtree: true, childList: true, attributeFilter: ['data-testid'] });
  });
}

/** Runs in the page: resolves when nothing in it has changed for a while. */
function whenQuiet(): Promise<void> {
  return new Promise((resolve) => {
    let timer = setTimeout(resolve, 200);
    const observer = new MutationObserver(() => {
      clearTimeout(timer);
      timer = setTimeout(resolve, 200);
    });
    observer.observe(document.body, { subtree: true, childList: true, characterData: true });
  });
}

const inPage = (code: (given: never) => unknown, given?: unknown) => `(${code})(${JSON.stringify(given)})`;
/** Helper that the tool running this file calls in every named function, also in those sent to the page. */
const helper = 'globalThis.__name ??= (named) => named;';

/**
 * Opens a page as for the first time, on a slowed processor, without a testing tool watching it. Such a tool has the
 * browser copy every picture, and under a long list of photos the copying holds up the page for longer than the app
 * does.
 */
export async function openPage(browser: Browser, rate = slowDown) {
  const session = await browser.newBrowserCDPSession();
  const { browserContextId } = await session.send('Target.createBrowserContext');
  const { targetId } = await session.send('Target.createTarget', { url: 'about:blank', browserContextId });
  const { sessionId } = await session.send('Target.attachToTarget', { targetId, flatten: false });

  const waiting = new Map<number, (answer: Answer) => void>();
  session.on('Target.receivedMessageFromTarget', ({ message }) => {
    const answer = JSON.parse(message) as Answer;
    waiting.get(answer.id ?? 0)?.(answer);
  });
  let count = 0;
  const send: Send = async (method, params = {}) => {
    const id = ++count;
    const answered = new Promise<Answer>((resolve) => waiting.set(id, resolve));
    await session.send('Target.sendMessageToTarget', { sessionId, message: JSON.stringify({ id, method, params }) });
    const { result, error } = await answered;
    waiting.delete(id);
    if (error) throw new Error(`${method}: ${error.message}`);
    return result as never;
  };

  await send('Page.enable');
  await send('Emulation.setDeviceMetricsOverride', { ...phone, deviceScaleFactor: 1, mobile: true });
  await send('Emulation.setTouchEmulationEnabled', { enabled: true });
  await send('Emulation.setCPUThrottlingRate', { rate });

  const evaluate = async <Value, Given = undefined>(code: (given: Given) => Value | Promise<Value>, given?: Given) => {
    const { result, exceptionDetails } = await send<Evaluated<Value>>('Runtime.evaluate', {
      expression: `${helper} ${inPage(code, given)}`,
      returnByValue: true,
      awaitPromise: true,
    });
    if (exceptionDetails) throw new Error(exceptionDetails.exception.description);
    return result.value;
  };

  /** Opens an address. Returns the time until the element was there. */
  async function start(address: string, shown: string | Sight): Promise<number> {
    const sight = typeof shown === 'string' ? { id: shown } : shown;
    const source = `${helper} globalThis.started = ${inPage(whenThere, sight)}`;
    await send('Page.addScriptToEvaluateOnNewDocument', { source });
    await send('Page.navigate', { url: address });
    return evaluate(() => (globalThis as unknown as { started: Promise<number> }).started);
  }

  /** Time of the newest answer from this path. */
  const answeredAt = (path: string) =>
    evaluate(
      (end: string) =>
        (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
          .filter(({ name }) => name.endsWith(end))
          .at(-1)!.responseEnd,
      path,
    );

  return {
    send,
    evaluate,
    start,
    /** Opens an address and waits until the page has come to rest. */
    async open(address: string, id: string) {
      await start(address, id);
      await evaluate(whenQuiet);
      await pause(restMs);
      // Guests are invited a moment after the start.
      const invitation = '[data-testid="sign-up-invitation-close-button"]';
      await evaluate((close: string) => document.querySelector<HTMLElement>(close)?.click(), invitation);
      await evaluate(whenQuiet);
    },
    /**
     * Presses an element. Returns the time until the press was marked, and from letting go until the wanted element was
     * there. One that is given by its identifier alone counts as soon as it is in the page, up to a frame before it is
     * painted.
     */
    async press(id: string, shown: Sight | string) {
      await evaluate(whenThere, { id, isSought: true });
      const point = await evaluate((pressed: string) => {
        const element = [...document.querySelectorAll(`[data-testid="${pressed}"]`)].at(-1)!;
        const { x, y, width, height } = element.getBoundingClientRect();
        const marks: { marked: number; released: number } = { marked: 0, released: 0 };
        Object.assign(globalThis, { marks });
        new PerformanceObserver((entries) => {
          for (const { name, duration } of entries.getEntries()) if (name === 'pointerdown') marks.marked = duration;
        }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
        addEventListener('touchend', ({ timeStamp }) => (marks.released = timeStamp), { capture: true, once: true });
        return { x: x + Math.min(width / 2, 20), y: y + Math.min(height / 2, 300) };
      }, id);
      await send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [point] });
      await pause(80);
      const there = typeof shown === 'string' ? evaluate(whenPlaced, shown) : evaluate(whenThere, shown);
      await send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
      const time = await there;
      const { marked, released } = await evaluate(
        () => (globalThis as unknown as { marks: { marked: number; released: number } }).marks,
      );
      // The browser doesn't report what took less than 16 ms.
      return { marked: marked || 16, shown: time - released };
    },
    /** Presses an element without measuring. */
    async go(id: string) {
      await evaluate(whenThere, { id, isSought: true });
      await evaluate((pressed: string) => {
        [...document.querySelectorAll<HTMLElement>(`[data-testid="${pressed}"]`)].at(-1)!.click();
      }, id);
      await evaluate(whenQuiet);
    },
    /** Writes into a field at once, without measuring. */
    async write(id: string, text: string) {
      await evaluate(whenThere, { id, isSought: true });
      await evaluate((field: string) => {
        const input = [...document.querySelectorAll<HTMLInputElement>(`[data-testid="${field}"]`)].at(-1)!;
        // Chromium draws no frames for what changes at the lower edge of such a page.
        input.scrollIntoView({ block: 'center' });
        input.focus();
      }, id);
      await send('Input.insertText', { text });
      await evaluate(whenQuiet);
    },
    /** Types into the focused field. Returns the time until each character was on the screen. */
    async type(keys: string) {
      await evaluate(() => {
        const durations: number[] = [];
        Object.assign(globalThis, { durations });
        new PerformanceObserver((entries) => {
          for (const { name, duration } of entries.getEntries()) if (name === 'keydown') durations.push(duration);
        }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
      });
      for (const key of keys) {
        await send('Input.dispatchKeyEvent', { type: 'keyDown', key, text: key });
        await pause(60);
        await send('Input.dispatchKeyEvent', { type: 'keyUp', key });
        await pause(60);
      }
      await pause(500);
      return evaluate(() => (globalThis as unknown as { durations: number[] }).durations);
    },
    /** Presses an element. Returns the time from the newest answer of this path until the wanted element was there. */
    async waitFor(press: string, path: string, shown: string) {
      const there = evaluate(whenThere, { id: shown });
      await this.go(press);
      const time = await there;
      return time - (await answeredAt(path));
    },
    /** The same for the start of the app. */
    async startAfter(address: string, path: string, shown: string) {
      const time = await start(address, shown);
      return time - (await answeredAt(path));
    },
    /** Processor time of the page's main thread, which hardly depends on other work on the machine. */
    async startWork(address: string, shown: Sight) {
      await send('Performance.enable', { timeDomain: 'threadTicks' });
      await start(address, shown);
      const { metrics } = await send<{ metrics: { name: string; value: number }[] }>('Performance.getMetrics');
      return metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000;
    },
    /** Memory of the page in bytes, and its elements, including those no longer in the document. */
    async memory() {
      await send('HeapProfiler.collectGarbage');
      const { usedSize } = await send<{ usedSize: number }>('Runtime.getHeapUsage');
      const { nodes } = await send<{ nodes: number }>('Memory.getDOMCounters');
      return { usedSize, nodes };
    },
    /** Times of new frames while `act` ran, in milliseconds. */
    async framesDuring(act: () => Promise<unknown>) {
      const times: number[] = [];
      const collect = ({ value }: { value: object[] }) =>
        times.push(...(value as { name: string; ts: number }[]).filter(isFrame).map(({ ts }) => ts / 1000));
      session.on('Tracing.dataCollected', collect);
      await session.send('Tracing.start', {
        transferMode: 'ReportEvents',
        traceConfig: { includedCategories: [framesShown] },
      });
      await act();
      const isComplete = new Promise((resolve) => session.once('Tracing.tracingComplete', resolve));
      await session.send('Tracing.end');
      await isComplete;
      session.off('Tracing.dataCollected', collect);
      return times.toSorted((a, b) => a - b);
    },
    close: () => session.send('Target.disposeBrowserContext', { browserContextId }),
  };
}

export type Page = Awaited<ReturnType<typeof openPage>>;
