import {readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';
import {root} from '@/server/root';
import {type Dialog, dialogs} from './system/dialogs';
import {Engine} from './system/Engine';
import {expo} from './system/expo';
import {Gestures} from './system/Gestures';
import {Network} from './system/Network';
import {packages} from './system/packages';
import {reactNative} from './system/reactNative';
import {requests} from './system/requests';
import {WebPages} from './system/WebPages';
import {Window} from './window/Window';

const folder = path.join(root, '.cache/phone/_expo/static/js/android');

interface Photo {
  uri: string;
  width: number;
  height: number;
}

const traceOf = (error: unknown) => String((error as Error)?.stack ?? error);

type Measured = Record<'x' | 'y' | 'width' | 'height' | 'pageX' | 'pageY', number>;
type Measurable = {measure(tell: (...of: number[]) => void): void};

/** Replaces Reanimated's `measure`, which returns its result at once instead of by a callback. */
function measureNow(ref: () => Measurable | null) {
  let measured: Measured | null = null;
  ref()?.measure((x, y, width, height, pageX, pageY) => {
    measured = {x, y, width, height, pageX, pageY};
  });
  return measured;
}

/** A simulated phone that runs the script of the Android build. Only the functions of the system are replaced. */
export class Phone {
  readonly engine = new Engine((level, given) => this.log.push([level, ...given.map(traceOf)].join(' ')));
  readonly network = new Network();
  readonly window = new Window(this.engine);
  readonly gestures = new Gestures(this);
  readonly webPages = new WebPages(this);

  readonly log: string[] = [];
  /** Errors that would close the app on a phone, or leave a part of its screen empty. */
  readonly faults: string[] = [];
  /** Names of native modules that the app has requested, and that this phone doesn't have. */
  readonly unknown = new Set<string>();
  dialogs: Dialog[] = [];
  /** The photos that the member will pick next, in the format of the system's photo picker. */
  readonly photos: Photo[] = [];
  readonly picked: Photo[] = [];
  readonly files: object[] = [];
  readonly cuts: object[] = [];
  /** The events of the phone's calendar. All-day events last from midnight to midnight in UTC. */
  readonly events: {title: string; startDate: string; endDate: string; allDay: boolean}[] = [];
  copied = '';
  isAway = false;
  /** The links, web pages and shared texts that the app has handed to the system. */
  readonly opened: string[] = [];

  async start(settings: object) {
    process.on('unhandledRejection', this.noteRejection);
    await this.window.prepare();
    Object.assign(this.window.behaviours, this.webPages.behaviours);

    const {engine} = this;
    const modules: Record<string, object> = {
      ...reactNative(this),
      ...requests(this),
      ...dialogs(this),
      ...packages(this),
    };
    Object.assign(engine.globals, {
      quillnestSettings: engine.own(settings),
      nativeFabricUIManager: this.window.fabric,
      nativeModuleProxy: {},
      expo: expo(this),
      __turboModuleProxy: (name: string) => {
        if (!modules[name]) this.unknown.add(name);
        return modules[name];
      },
    });
    const [script] = readdirSync(folder);
    engine.load(readFileSync(path.join(folder, script), 'utf8'), script);
    this.keepToOneEngine();
    const start = {rootTag: this.window.root.tag, initialProps: {}, fabric: true};
    engine.enter(() => engine.globals.RN$AppRegistry.runApplication('main', start));
  }

  /** On a phone, animations and gestures run in a second JavaScript engine. Here they run in the app's engine. */
  private keepToOneEngine() {
    const {engine} = this;
    const animated = engine.require('node_modules/react-native/src/private/animated/NativeAnimatedHelper.js');
    animated.default.shouldUseNativeDriver = () => false;
    const reanimated = engine.require('node_modules/react-native-reanimated/src/common/constants/platform.ts');
    reanimated.SHOULD_BE_USE_WEB = true;
    const measuring = engine.require('node_modules/react-native-reanimated/src/platformFunctions/measure.ts');
    measuring.measure = measureNow;
    const gestures = 'node_modules/react-native-gesture-handler/src/handlers/gestures/reanimatedWrapper.ts';
    engine.require(gestures).Reanimated = undefined;
  }

  setAway(isAway: boolean) {
    this.isAway = isAway;
    this.engine.emit('appStateDidChange', {app_state: isAway ? 'background' : 'active'});
  }

  sizeOf(uri: string) {
    const {width, height} = this.picked.find(photo => photo.uri === uri) ?? {width: 320, height: 240};
    return {width, height};
  }

  private readonly noteRejection = (error: unknown) => void this.faults.push(`Nobody caught: ${traceOf(error)}`);

  async stop() {
    process.off('unhandledRejection', this.noteRejection);
    this.engine.stop();
    await this.webPages.stop();
  }
}
