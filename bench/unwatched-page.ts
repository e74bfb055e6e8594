import type { Browser } from '@playwright/test';

import { phone, slowDown } from './slow-page';

interface Answer {
  id?: number;
  result?: unknown;
  error?: { message: string };
}

type Send = <Result = unknown>(method: string, parameters?: object) => Promise<Result>;

export const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

const framesShown = 'disabled-by-default-display.framedisplayed';

/**
 * A slow page that no testing tool watches. One that does has the browser copy every picture for it, and under a long list
 * of photos the copying holds up the page for longer than the app does.
 */
export async function unwatchedPage(browser: Browser) {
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

  await send('Emulation.setDeviceMetricsOverride', { ...phone, deviceScaleFactor: 1, mobile: true });
  await send('Emulation.setTouchEmulationEnabled', { enabled: true });
  await send('Emulation.setCPUThrottlingRate', { rate: slowDown });

  const evaluate = async <Value, Given = undefined>(code: (given: Given) => Value, given?: Given) => {
    // The tool that runs this file calls it in every function with a name, also in those sent to the page.
    const expression = `globalThis.__name ??= (named) => named; (${code})(${JSON.stringify(given)})`;
    const { result } = await send<{ result: { value: Value } }>('Runtime.evaluate', {
      expression,
      returnByValue: true,
    });
    return result.value;
  };
  return {
    send,
    evaluate,
    /** Goes there, and waits until the element stands and the page has come to rest. */
    async open(url: string, selector: string) {
      await send('Page.navigate', { url });
      while (!(await evaluate((wanted: string) => !!document.querySelector(wanted), selector))) await pause(200);
      await pause(3000);
    },
    close: () => session.send('Target.disposeBrowserContext', { browserContextId }),
    /** When the screen showed a new frame while `act` ran, in milliseconds. */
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
  };
}

const isFrame = ({ name }: { name: string }) => name === 'Display::FrameDisplayed';
