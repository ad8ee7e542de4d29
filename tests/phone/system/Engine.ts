import vm from 'node:vm';

type Callback = (...given: unknown[]) => unknown;

/** Globals that no script replaces. Reading them as local variables is a hundred times faster than from the context. */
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

/** All calls into the app go through `enter`, so that uncaught errors reach the app's error handler, as on a phone. */
export class Engine {
  private readonly context = vm.createContext({});
  // biome-ignore lint/suspicious/noExplicitAny: the app's scripts may store anything here
  readonly globals: Record<string, any> = vm.runInContext('globalThis', this.context);
  private readonly modules = new Map<string, () => Record<string, Callback>>();
  private readonly timers = new Map<number, NodeJS.Timeout>();
  private lastTimer = 0;
  private isStopped = false;
  /** The time between two frames. Tests can set a longer one, for a slow phone. */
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

  /** Runs a function of the app. The app's error handler gets the errors that it throws, as on a phone. */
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

  /** Returns a module of the app or of a package, by the path of its file. */
  require(file: string) {
    return this.globals.__r(file);
  }

  /** Copies data into objects of the app's context. For objects from outside, `instanceof` is false in the app. */
  own<Value>(value: Value): Value {
    return value === undefined ? value : this.globals.JSON.parse(JSON.stringify(value));
  }

  /** The same for bytes. */
  ownBytes(bytes: Uint8Array): Uint8Array {
    const copy = new this.globals.Uint8Array(bytes.length);
    copy.set(bytes);
    return copy;
  }

  /** Calls a function that the app or a package has registered for native code. */
  call(module: string, name: string, ...given: unknown[]) {
    this.enter(() =>
      this.modules
        .get(module)?.()
        [name](...given.map(each => this.own(each))),
    );
  }

  emit(event: string, given?: unknown) {
    this.call('RCTDeviceEventEmitter', 'emit', event, given);
  }

  stop() {
    this.isStopped = true;
    for (const id of [...this.timers.keys()]) this.clear(id);
  }
}
