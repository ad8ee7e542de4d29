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

/** What the second engine answers of a view at once. */
function measureNow(ref: () => Measurable | null) {
  let measured: Measured | null = null;
  ref()?.measure((x, y, width, height, pageX, pageY) => {
    measured = {x, y, width, height, pageX, pageY};
  });
  return measured;
}

/** A phone that runs the Android build's own script, with stand-ins only for what the system does. */
export class Phone {
  readonly engine = new Engine((level, given) => this.log.push([level, ...given.map(traceOf)].join(' ')));
  readonly network = new Network();
  readonly window = new Window(this.engine);
  readonly gestures = new Gestures(this);
  readonly webPages = new WebPages(this);

  readonly log: string[] = [];
  /** What closes the app, or leaves a part of it blank. */
  readonly faults: string[] = [];
  /** What the app asked the system for, and this phone does not have. */
  readonly unknown = new Set<string>();
  /** The system's own windows that are open. */
  dialogs: Dialog[] = [];
  /** What the member picks next, as the system's pickers tell of it. */
  readonly photos: Photo[] = [];
  readonly picked: Photo[] = [];
  readonly files: object[] = [];
  /** The parts that the app has cut out of pictures. */
  readonly cuts: object[] = [];
  /** In the phone's own calendar. Whole days last from midnight to midnight in UTC. */
  readonly events: {title: string; startDate: string; endDate: string; allDay: boolean}[] = [];
  copied = '';
  /** Whether another app is in front. */
  isAway = false;
  /** Links, pages and shares that left the app. */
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

  /** On a phone, animations and gestures run in a second engine. Here they run in the app's own. */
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

  /** The member goes to another app, or comes back from it. */
  setAway(isAway: boolean) {
    this.isAway = isAway;
    this.engine.emit('appStateDidChange', {app_state: isAway ? 'background' : 'active'});
  }

  /** Of a picture, as it lies on the phone. */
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
