import {readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';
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

export interface PickedFile {
  uri: string;
  name?: string;
  fileName?: string;
  mimeType: string;
  fileSize?: number;
  size?: number;
  width?: number;
  height?: number;
}

const folder = path.resolve(__dirname, '../../.cache/phone/_expo/static/js/android');

/** A phone that runs the Android build's own script, with stand-ins only for what the system does. */
export class Phone {
  readonly log: string[] = [];
  readonly engine = new Engine((level, given) => this.log.push([level, ...given.map(readable)].join(' ')));
  readonly network = new Network();
  readonly window = new Window(this.engine);
  readonly gestures = new Gestures(this);
  readonly webPages = new WebPages(this);

  /** What would have closed the app. */
  readonly faults: string[] = [];
  /** What the app asked the system for, and this phone does not have. */
  readonly unknown = new Set<string>();
  dialogs: Dialog[] = [];
  /** What the member picks next. */
  photos: PickedFile[] = [];
  files: PickedFile[] = [];
  copied = '';
  /** Links, pages and shares that left the app. */
  readonly opened: string[] = [];
  isLeft = false;

  async start(settings: object) {
    process.on('unhandledRejection', this.noteRejection);
    await this.window.prepare();
    this.window.behaviours.RNCWebView = this.webPages.behaviour;
    const {globals} = this.engine;
    const modules: Record<string, object> = {
      ...reactNative(this),
      ...requests(this),
      ...dialogs(this),
      ...packages(this),
    };
    const events = {addListener: () => {}, removeListeners: () => {}};
    Object.assign(globals, {
      quillnestSettings: this.engine.own(settings),
      nativeFabricUIManager: this.window.fabric,
      expo: expo(this),
      __turboModuleProxy: (name: string) => {
        if (!(name in modules)) this.unknown.add(name);
        else return Object.assign(modules[name], {...events, ...modules[name]});
      },
      nativeModuleProxy: {},
    });
    const [script] = readdirSync(folder);
    this.engine.load(readFileSync(path.join(folder, script), 'utf8'), script);
    // There is no second engine either, in which the other kind of animation would run, and pulls be followed.
    const other = this.engine.require('node_modules/react-native-reanimated/src/common/constants/platform.ts');
    other.SHOULD_BE_USE_WEB = true;
    const pulls = this.engine.require(
      'node_modules/react-native-gesture-handler/src/handlers/gestures/reanimatedWrapper.ts',
    );
    pulls.Reanimated = undefined;
    // Animations run in the app's own script, so that their frames are drawn like all others.
    const animations = this.engine.require('node_modules/react-native/src/private/animated/NativeAnimatedHelper.js');
    animations.default.shouldUseNativeDriver = () => false;
    this.engine.enter(() =>
      globals.RN$AppRegistry.runApplication('main', {rootTag: 1, initialProps: {}, fabric: true}),
    );
  }

  private readonly noteRejection = (error: unknown) => void this.faults.push(`Nobody caught: ${readable(error)}`);

  async stop() {
    process.off('unhandledRejection', this.noteRejection);
    this.engine.stop();
    await this.webPages.stop();
  }
}

const readable = (given: unknown) => String((given as Error)?.stack ?? given);
