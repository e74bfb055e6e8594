import vm from 'node:vm';

type Call = (...given: never[]) => unknown;

interface Own {
  Promise: PromiseConstructor;
  Error: ErrorConstructor;
  Uint8Array: Uint8ArrayConstructor;
  parse(text: string): unknown;
}

/** The JavaScript world of one run of the app. As on a phone, native code hands it copies, never its own objects. */
export class AppWorld {
  private readonly context = vm.createContext();
  private readonly own = this.run<Own>('({ Promise, Error, Uint8Array, parse: JSON.parse })');
  private readonly timers = new Map<number, NodeJS.Timeout>();
  /** Timers that came due while the app lay in the background. */
  private readonly overdue = new Map<number, () => unknown>();
  private isAsleep = false;
  private timersMade = 0;
  private isOver = false;
  /** Number of the bundle's modules that have run. */
  modulesRun = 0;

  constructor(private readonly onFault: (fault: unknown) => void) {
    let define: Call = () => {};
    Object.defineProperty(this.context, '__d', {
      get: () => define,
      set: (own: (run: Call, ...details: unknown[]) => void) => {
        define = (run: Call, ...details) =>
          own(
            (...given) => {
              this.modulesRun++;
              run(...given);
            },
            ...details,
          );
      },
    });
  }

  run<Value = unknown>(code: string | vm.Script): Value {
    return (typeof code === 'string' ? vm.runInContext(code, this.context) : code.runInContext(this.context)) as Value;
  }

  define(globals: Record<string, unknown>) {
    for (const [name, value] of Object.entries(globals)) {
      Object.defineProperty(this.context, name, { value, configurable: true, writable: true });
    }
  }

  /** Runs a piece of the app's code once everything before it has come to rest. */
  turn(work: () => unknown): Promise<void> {
    return new Promise((resolve) => setImmediate(() => resolve(this.attempt(work))));
  }

  /** Runs before anything else that waits for its turn. */
  microtask(work: () => unknown) {
    queueMicrotask(() => this.attempt(work));
  }

  later(work: () => unknown, ms: number, isRepeated = false) {
    const id = ++this.timersMade;
    const act = () => {
      if (this.isAsleep) return void this.overdue.set(id, act);
      if (!isRepeated) this.timers.delete(id);
      this.attempt(work);
    };
    this.timers.set(id, isRepeated ? setInterval(act, ms) : setTimeout(act, ms));
    return id;
  }

  forget(id: number) {
    clearTimeout(this.timers.get(id));
    this.timers.delete(id);
    this.overdue.delete(id);
  }

  /** Stops the timers for the background; those that were due run as soon as the app is back. */
  sleep() {
    this.isAsleep = true;
  }

  wake() {
    this.isAsleep = false;
    const due = [...this.overdue.values()];
    this.overdue.clear();
    for (const act of due) act();
  }

  end() {
    this.isOver = true;
    for (const id of this.timers.keys()) this.forget(id);
  }

  copy(value: unknown): unknown {
    if (value instanceof Uint8Array) return new this.own.Uint8Array(value);
    return typeof value === 'object' && value !== null ? this.own.parse(JSON.stringify(value)) : value;
  }

  /**
   * Makes a native function callable for the app: results, errors and promises become objects of the app's own world.
   */
  native(call: Call) {
    return (...given: unknown[]) => {
      const converted = given.map((each) => (typeof each === 'function' ? this.callback(each as Call) : each));
      try {
        const answer = call(...(converted as never[]));
        return answer instanceof Promise ? this.promise(answer) : this.copy(answer);
      } catch (error) {
        throw this.error(error);
      }
    };
  }

  /** For functions that work on the app's own objects: only their errors need to be converted. */
  shared<Functions extends object>(functions: Functions): Functions {
    const guard = (call: unknown) => {
      if (typeof call !== 'function') return call;
      return (...given: unknown[]) => {
        try {
          return call(...given);
        } catch (error) {
          throw this.error(error);
        }
      };
    };
    return Object.fromEntries(Object.entries(functions).map(([name, call]) => [name, guard(call)])) as Functions;
  }

  private callback(call: Call) {
    return (...details: unknown[]) => this.turn(() => call(...(details.map((each) => this.copy(each)) as never[])));
  }

  private promise(answer: Promise<unknown>) {
    return new this.own.Promise((resolve, reject) => {
      answer.then(
        (value) => this.turn(() => resolve(this.copy(value))),
        (error: unknown) => this.turn(() => reject(this.error(error))),
      );
    });
  }

  private error(cause: unknown) {
    const { message, code, stack } = cause as Error & { code?: string };
    return Object.assign(new this.own.Error(message), { stack }, code && { code });
  }

  private attempt(work: () => unknown) {
    if (this.isOver) return;
    try {
      work();
    } catch (error) {
      this.onFault(error);
    }
  }
}
