import vm from 'node:vm';

type Callback = (...given: unknown[]) => unknown;

/** Names that nobody replaces: read as a local variable they are a hundred times quicker than through the context. */
const FIXED = [
  ...['Object', 'Array', 'Function', 'String', 'Number', 'Boolean', 'Symbol', 'Math', 'JSON', 'Map', 'Set', 'WeakMap'],
  ...['WeakSet', 'Date', 'RegExp', 'Error', 'TypeError', 'Reflect', 'Proxy', 'Uint8Array', 'ArrayBuffer', 'undefined'],
  ...['parseInt', 'parseFloat', 'isNaN'],
];

const compiled = new Map<string, vm.Script>();

function compile(code: string, filename: string) {
  const script = compiled.get(code) ?? new vm.Script(`(function(${FIXED.join()}){${code}\n})`, {filename});
  compiled.set(code, script);
  return script;
}

/**
 * What runs the app's scripts: globals of their own, and the few functions that a phone's engine adds to the language.
 * Whatever calls the app comes through `enter`, so that an error which nobody catches ends where a phone has it end.
 */
export class Engine {
  private readonly context = vm.createContext({});
  // biome-ignore lint/suspicious/noExplicitAny: whatever the app's scripts keep there
  readonly globals: Record<string, any> = vm.runInContext('globalThis', this.context);
  private readonly modules = new Map<string, () => Record<string, Callback>>();
  private readonly timers = new Map<number, NodeJS.Timeout>();
  private lastTimer = 0;
  private isStopped = false;
  /** A screen draws some sixty times a second, on a busy phone fewer. */
  frameMs = 16;

  constructor(tellOfLog: (level: string, given: unknown[]) => void) {
    const {globals} = this;
    const log = (level: string) => [level, (...given: unknown[]) => tellOfLog(level, given)];
    const clear = (id: number) => this.clear(id);
    Object.assign(globals, {
      global: globals,
      window: globals,
      self: globals,
      process: {env: {NODE_ENV: 'production'}},
      console: Object.fromEntries(['log', 'info', 'debug', 'warn', 'error', 'trace', 'assert'].map(log)),
      setTimeout: (run: Callback, ms?: number, ...given: unknown[]) => this.after(ms, () => run(...given)),
      setInterval: (run: Callback, ms?: number, ...given: unknown[]) => this.after(ms, () => run(...given), true),
      requestAnimationFrame: (run: Callback) => this.after(this.frameMs, () => run(performance.now())),
      clearTimeout: clear,
      clearInterval: clear,
      cancelAnimationFrame: clear,
      TextEncoder: this.textEncoder(),
      atob,
      btoa,
      nativePerformanceNow: () => performance.now(),
      HermesInternal: {hasPromise: () => true},
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, make: () => Record<string, Callback>) => this.modules.set(name, make),
    });
  }

  private after(ms: number | undefined, run: () => void, isRepeated = false) {
    const id = ++this.lastTimer;
    const onTime = () => {
      if (!isRepeated) this.timers.delete(id);
      this.enter(run);
    };
    if (!this.isStopped) this.timers.set(id, (isRepeated ? setInterval : setTimeout)(onTime, ms));
    return id;
  }

  private clear(id: number) {
    clearTimeout(this.timers.get(id));
    this.timers.delete(id);
  }

  private textEncoder() {
    const encode = (text = '') => this.ownBytes(new TextEncoder().encode(text));
    return class {
      encoding = 'utf-8';
      encode = encode;
    };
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

  load(code: string, filename: string) {
    const run = compile(code, filename).runInContext(this.context);
    const fixed = FIXED.map(name => vm.runInContext(name, this.context));
    this.enter(() => run.apply(this.globals, fixed));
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

  /** Calls what the app, or a package in it, has registered for the system. */
  call(module: string, name: string, ...given: unknown[]) {
    this.enter(() =>
      this.modules
        .get(module)?.()
        [name](...given.map(each => this.own(each))),
    );
  }

  /** An event of the system, such as a pressed button. */
  emit(event: string, given?: unknown) {
    this.call('RCTDeviceEventEmitter', 'emit', event, given);
  }

  stop() {
    this.isStopped = true;
    for (const id of [...this.timers.keys()]) this.clear(id);
  }
}
