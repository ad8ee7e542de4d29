import {clearInterval, clearTimeout, setInterval, setTimeout} from 'node:timers';
import vm from 'node:vm';

type Callback = (...given: unknown[]) => unknown;

/** A screen draws some sixty times a second. */
const FRAME_MS = 16;

/** Names that nobody replaces: read as a local variable they are a hundred times quicker than through the context. */
const FIXED =
  'Object Array Function String Number Boolean Symbol Math JSON Map Set WeakMap WeakSet Date RegExp Error TypeError ' +
  'Reflect Proxy Uint8Array ArrayBuffer parseInt parseFloat isNaN undefined';

/**
 * What runs the app's scripts: globals of their own and the few functions that a phone's engine adds to the language.
 * Whatever calls the app comes through `enter`, so that an error which nobody catches ends where a phone has it end.
 */
export class Engine {
  // biome-ignore lint/suspicious/noExplicitAny: whatever the app's scripts keep there
  readonly globals: Record<string, any>;
  private readonly context: vm.Context;
  private readonly modules = new Map<string, () => Record<string, Callback>>();
  private readonly timers = new Map<number, NodeJS.Timeout>();
  private lastTimer = 0;
  private isStopped = false;

  constructor(private readonly tellOfLog: (level: string, given: unknown[]) => void) {
    this.context = vm.createContext({});
    const globals = vm.runInContext('globalThis', this.context);
    this.globals = globals;
    const log = (level: string) => [level, (...given: unknown[]) => this.tellOfLog(level, given)];
    Object.assign(globals, {
      global: globals,
      window: globals,
      self: globals,
      process: {env: {NODE_ENV: 'production'}},
      console: Object.fromEntries(['log', 'info', 'debug', 'warn', 'error', 'trace', 'assert'].map(log)),
      HermesInternal: {hasPromise: () => true, getRuntimeProperties: () => ({}), hasToStringTag: () => true},
      TextEncoder: this.encoder(),
      atob,
      btoa,
      nativePerformanceNow: () => performance.now(),
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, make: () => Record<string, Callback>) => this.modules.set(name, make),
      setTimeout: (callback: Callback, ms?: number, ...given: unknown[]) => this.later(setTimeout, callback, ms, given),
      setInterval: (callback: Callback, ms?: number, ...given: unknown[]) =>
        this.later(setInterval, callback, Math.max(ms ?? 0, 1), given),
      clearTimeout: (id: number) => this.forget(id),
      clearInterval: (id: number) => this.forget(id),
      requestAnimationFrame: (callback: Callback) =>
        this.later(setTimeout, () => callback(performance.now()), FRAME_MS, []),
      cancelAnimationFrame: (id: number) => this.forget(id),
    });
  }

  private encoder() {
    const encode = (text = '') => this.ownBytes(new TextEncoder().encode(text));
    return class {
      encoding = 'utf-8';
      encode = encode;
    };
  }

  private later(
    wait: typeof setTimeout | typeof setInterval,
    callback: Callback,
    ms: number | undefined,
    given: unknown[],
  ) {
    const id = ++this.lastTimer;
    const run = () => {
      if (wait === setTimeout) this.timers.delete(id);
      this.enter(() => callback(...given));
    };
    if (!this.isStopped) this.timers.set(id, wait(run, ms) as NodeJS.Timeout);
    return id;
  }

  private forget(id: number) {
    const timer = this.timers.get(id);
    this.timers.delete(id);
    clearTimeout(timer);
    clearInterval(timer);
  }

  /** Runs something of the app. What it throws reaches the app's own handler, as on a phone. */
  enter<Result>(run: () => Result): Result | undefined {
    if (this.isStopped) return;
    try {
      return run();
    } catch (error) {
      this.globals.ErrorUtils.reportFatalError(error);
    }
  }

  /** Runs the script with the names above as its locals. */
  load(code: string, filename: string) {
    const head = `(function(${FIXED.split(' ').join()}){`;
    const script = new vm.Script(`${head}${code}\n})`, {filename});
    const run = script.runInContext(this.context);
    this.enter(() =>
      run.apply(
        this.globals,
        FIXED.split(' ').map(name => vm.runInContext(name, this.context)),
      ),
    );
  }

  /** A module of the app or of its packages, by the place of its file. */
  require(file: string) {
    return this.globals.__r(file);
  }

  /** Data as the app's own objects: made outside, they fail its `instanceof`. */
  own<Value>(value: Value): Value {
    return value === undefined ? value : this.globals.JSON.parse(JSON.stringify(value));
  }

  /** Bytes as the app's own. */
  ownBytes(bytes: Uint8Array): Uint8Array {
    const copy = new this.globals.Uint8Array(bytes.length);
    copy.set(bytes);
    return copy;
  }

  /** Calls a module that the app's scripts have offered to the system. */
  call(module: string, method: string, ...given: unknown[]) {
    this.enter(() =>
      this.modules
        .get(module)?.()
        [method](...given),
    );
  }

  /** An event of the system, such as a pressed button. */
  emit(event: string, given?: unknown) {
    this.call('RCTDeviceEventEmitter', 'emit', event, this.own(given));
  }

  stop() {
    this.isStopped = true;
    for (const id of [...this.timers.keys()]) this.forget(id);
  }
}
