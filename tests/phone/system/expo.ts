/*
 * Builds the object through which Expo packages reach their native side: the base classes, a table
 * of modules and the configuration of native views. Modules answer from the state of the phone,
 * such as queued photos and files, and record there what the app did, such as opened URLs and
 * cuts. Most objects that go back to the app first pass through `engine.own`. Asking for a module
 * that the table lacks is noted in `phone.unknown`.
 */
import {createHash, randomUUID} from 'node:crypto';
import {mkdirSync, writeFileSync} from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import {fileURLToPath, pathToFileURL} from 'node:url';
import type {Phone} from '../Phone';
import {calendar} from './calendar';
import {databaseModule} from './database';
import {EventEmitter, NativeModule, SharedObject, SharedRef} from './expoClasses';
import {fetchModule} from './requests';

const GRANTED = {status: 'granted', granted: true, canAskAgain: true, expires: 'never'};
/**
 * Maps the encoding names that the app passes to those of Node's `digest`. An encoding has to be
 * listed here to be honoured.
 */
const ENCODINGS = {base64: 'base64', hex: 'hex'} as const;

/**
 * The prefix goes on the first six names, as in `ExponentAccelerometer`. The last two are added
 * after the mapping and so stay as written.
 */
const SENSORS = ['Accelerometer', 'Gyroscope', 'Magnetometer', 'MagnetometerUncalibrated', 'DeviceMotion', 'Pedometer']
  .map(name => `Exponent${name}`)
  .concat('ExpoBarometer', 'ExpoLightSensor');

const IMAGE = ['source', 'contentFit', 'placeholder', 'placeholderContentFit', 'contentPosition', 'blurRadius'];
const IMAGE_EVENTS = ['onLoadStart', 'onProgress', 'onError', 'onLoad', 'onDisplay'];

/**
 * What `getViewConfig` reports for each native view. A view that is missing here gets no
 * attributes and no events.
 */
const VIEWS: Record<string, {attributes: string[]; events?: string[]}> = {
  ExpoImage: {
    attributes: [...IMAGE, 'tintColor', 'backgroundColor', 'recyclingKey', 'transition'],
    events: IMAGE_EVENTS,
  },
  ExpoLinearGradient: {attributes: ['colors', 'startPoint', 'endPoint', 'locations', 'borderRadii']},
  ExpoDomWebViewModule: {
    attributes: ['source', 'injectedJavaScript', 'injectedJavaScriptBeforeContentLoaded', 'injectedJavaScriptObject'],
    events: ['onMessage', 'onRenderProcessGone'],
  },
};

/**
 * Makes an object with one entry per key. `make` runs anew for each key, so the sensors, for
 * example, don't share one object.
 */
const all = <Value>(keys: string[], make: (key: string) => Value) =>
  Object.fromEntries(keys.map(key => [key, make(key)]));

/**
 * Replaces the leading `on` by `top`, so `onLoad` becomes `topLoad`. A listener name therefore has
 * to start with these two letters.
 */
const eventName = (listener: string) => `top${listener.slice(2)}`;

export function expo(phone: Phone) {
  const {engine} = phone;
  // The content of the secure store. It belongs to one call of `expo`, so it starts empty and
  // nothing is written to disk.
  const kept = new Map<string, string>();
  const own = <Value>(value: Value) => engine.own(value);
  // Takes the next photo from the front of the queue and records it as picked. An empty queue
  // stands for a user who cancels. The library and the camera share this function and thus the
  // same queue.
  const picked = async () => {
    const photo = phone.photos.shift();
    if (photo) phone.picked.push(photo);
    return own(photo ? {canceled: false, assets: [photo]} : {canceled: true, assets: null});
  };

  // Each entry is copied onto a `NativeModule` of its own further down, which adds the listener
  // methods. An empty object is therefore enough for a module that is merely looked up or listened
  // to.
  const modules: Record<string, object> = {
    ExpoFetchModule: fetchModule(phone),
    ExpoSQLite: {...databaseModule(), ensureDatabasePathExistsSync: () => {}},
    ExponentConstants: {
      manifest: {name: 'Quillnest', slug: 'quillnest', scheme: 'quillnest'},
      executionEnvironment: 'bare',
      statusBarHeight: 0,
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => kept.get(key) ?? null,
      // The value comes before the key here, unlike in `Map.set`. `void` drops the map that `set`
      // returns, so the promise resolves to undefined.
      setValueWithKeyAsync: async (value: string, key: string) => void kept.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void kept.delete(key),
    },
    ExpoApplication: {
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
      applicationName: 'Quillnest',
      applicationId: 'com.quillnest.app',
      androidId: 'phone',
    },
    ExpoDevice: {isDevice: true, modelName: 'Phone', osName: 'Android', osVersion: '15', platformApiLevel: 35},
    ExpoNetwork: {getNetworkStateAsync: async () => own({type: 'WIFI', isConnected: true, isInternetReachable: true})},
    ExpoCrypto: {
      randomUUID,
      getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(bytes),
      // Node's hash names are used without the hyphen: `SHA-256` becomes `SHA256`. Only the first
      // hyphen is removed.
      digestStringAsync: async (algorithm: string, text: string, {encoding}: {encoding: keyof typeof ENCODINGS}) =>
        createHash(algorithm.replace('-', '')).update(text).digest(ENCODINGS[encoding]),
    },
    ExpoCryptoAES: {EncryptionKey: SharedObject, SealedData: SharedObject},
    ExpoHaptics: {
      notificationAsync: async () => {},
      impactAsync: async () => {},
      selectionAsync: async () => {},
      performHapticsAsync: async () => {},
    },
    ExpoClipboard: {
      setStringAsync: async (text: string) => {
        phone.copied = text;
        return true;
      },
      getStringAsync: async () => phone.copied,
    },
    ExpoWebBrowser: {
      openBrowserAsync: async (url: string) => {
        phone.opened.push(url);
        return own({type: 'opened'});
      },
      openAuthSessionAsync: async () => own({type: 'cancel'}),
    },
    ExpoStoreReview: {isAvailableAsync: async () => false, requestReview: async () => {}},
    ExpoSharing: {shareAsync: async (file: string) => void phone.opened.push(file)},
    ExpoDocumentPicker: {
      // Works like the photo picker: each call uses up one queued file, and an empty queue means
      // that the user cancelled.
      getDocumentAsync: async () => {
        const file = phone.files.shift();
        return own(file ? {canceled: false, assets: [file]} : {canceled: true, assets: null});
      },
    },
    ExponentImagePicker: {
      launchImageLibraryAsync: picked,
      launchCameraAsync: picked,
      requestCameraPermissionsAsync: async () => own(GRANTED),
      getCameraPermissionsAsync: async () => own(GRANTED),
    },
    ExpoImageManipulator: {
      // No pixels are changed. The context only keeps track of the size, starting with that of the
      // image, and each step returns the same context for chaining. A crop to 1000 by 800 followed
      // by a resize to 500 by 400 ends with 500 by 400.
      manipulate: (uri: string) => {
        let size = phone.sizeOf(uri);
        const context = {
          crop: ({originX: x, originY: y, width, height}: Record<string, number>) => {
            // The cut is recorded because the saved result doesn't show it: `saveAsync` returns
            // the URI of the uncut image.
            phone.cuts.push({x, y, width, height});
            size = {width, height};
            return context;
          },
          resize: (wanted: typeof size) => {
            size = wanted;
            return context;
          },
          // The size is read when this is called, so the steps have to come before it.
          renderAsync: async () => ({...size, saveAsync: async () => own({uri, ...size}), release() {}}),
          release() {},
        };
        return context;
      },
    },
    ExponentFileSystem: {
      cacheDirectory: `${pathToFileURL(path.join(os.tmpdir(), 'quillnest-phone'))}/`,
      documentDirectory: `${pathToFileURL(path.join(os.tmpdir(), 'quillnest-phone'))}/`,
      // Writes a real file below the temporary directory of the computer. The folder is created
      // first because `writeFileSync` fails without it; `recursive` also lets an existing folder
      // pass. Without an encoding, the text is written as UTF-8.
      writeAsStringAsync: async (uri: string, text: string, {encoding}: {encoding?: BufferEncoding} = {}) => {
        mkdirSync(path.dirname(fileURLToPath(uri)), {recursive: true});
        writeFileSync(fileURLToPath(uri), text, encoding);
      },
    },
    ...all(SENSORS, () => ({isAvailableAsync: async () => true, setUpdateInterval: () => {}})),
    ExpoCalendar: {},
    CalendarNext: {
      // Permissions are granted from the start, so the app reaches the calendar functions without
      // a dialog being shown.
      getCalendarPermissions: async () => own(GRANTED),
      requestCalendarPermissions: async () => own(GRANTED),
      ...calendar(phone),
      ...all(['ExpoCalendar', 'ExpoCalendarEvent', 'ExpoCalendarAttendee', 'ExpoCalendarReminder'], () => SharedObject),
    },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: async () => own(GRANTED),
      requestPermissionsAsync: async () => own(GRANTED),
    },
    ExpoPushTokenManager: {getDevicePushTokenAsync: async () => 'token of this phone'},
    ExpoNotificationsEmitter: {getLastNotificationResponse: () => null, clearLastNotificationResponse: () => {}},
    ExpoNotificationsHandlerModule: {handleNotificationAsync: async () => {}},
    ExpoNotificationScheduler: {scheduleNotificationAsync: async (id: string) => id},
    ExpoNotificationPresenter: {
      dismissNotificationAsync: async () => {},
      getPresentedNotificationsAsync: async () => own([]),
    },
    ExpoNotificationChannelManager: {setNotificationChannelAsync: async (_id: string, channel: object) => own(channel)},
    ExpoNotificationChannelGroupManager: {},
    ExpoNotificationCategoriesModule: {},
    ExpoBackgroundNotificationTasksModule: {},
    ExpoTopicSubscriptionModule: {},
    NotificationsServerRegistrationModule: {
      getInstallationIdAsync: async () => 'phone',
      getRegistrationInfoAsync: async () => null,
      setRegistrationInfoAsync: async () => {},
    },
    ExpoBadgeModule: {setBadgeCountAsync: async () => true, getBadgeCountAsync: async () => 0},
    ExpoImage: {
      Image: SharedRef,
      prefetch: async () => true,
      clearDiskCache: async () => true,
      clearMemoryCache: async () => true,
    },
    ExpoLinearGradient: {},
    ExpoDomWebViewModule: phone.webPages.domModule,
    ExpoAsset: {downloadAsync: async (url: string) => url},
    ExpoFontLoader: {getLoadedFonts: () => own([]), loadAsync: async () => {}},
  };

  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    uuidv4: randomUUID,
    modules: new Proxy(
      all(Object.keys(modules), name => Object.assign(new NativeModule(), modules[name])),
      {
        // Notes the name of a module that is looked up but not defined, and still returns
        // undefined, so the app's own handling of a missing module runs. Symbols are skipped, as
        // the language itself looks these up on objects.
        get(known, name) {
          if (typeof name === 'string' && !(name in known)) phone.unknown.add(`expo ${name}`);
          return known[name as string];
        },
      },
    ),
    // Describes a native view: each attribute is marked as valid, and each event is registered
    // under its `top` name with the listener's name beside it, such as `topLoad` with `onLoad`.
    getViewConfig(module: string) {
      const {attributes, events = []} = VIEWS[module] ?? {attributes: []};
      return own({
        validAttributes: all(attributes, () => true),
        directEventTypes: Object.fromEntries(events.map(each => [eventName(each), {registrationName: each}])),
      });
    },
  };
}
