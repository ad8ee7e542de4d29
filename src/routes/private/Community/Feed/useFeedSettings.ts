import {pick} from 'es-toolkit/object/pick';
import {useRef, useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {tagOfType} from '@/controllers/Community/creativeTags';
import {openSelectedVendorType} from '@/controllers/Community/postingScreens';
import {settingChanges} from '@/controllers/Community/settingChanges';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import {UserController} from '@/model/controllers/UserController';
import type {NotificationSettings} from '@/model/controllers/user/notificationSettings';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

type Settings = Partial<NotificationSettings>;
type TypesName = 'subscribedVendorTypes' | 'filteredVendorTypes';

/** Save requests can outlive their sheet. The next sheet waits for them, or it would show the old settings. */
let underWay: Promise<unknown> = Promise.resolve();

/** Resolves with true if the server has saved the changes. */
async function send(changes: Settings) {
  try {
    await UserController.updateUserNotificationSettings(changes);
    void AppEventBus.asyncEmit(EVENT.SETTINGS._USER_FEED_FILTER_REFRESH);
    return true;
  } catch (error) {
    Log.log('Settings were not saved', error);
    notifyFailure(error, 'Your settings could not be saved', () => send(changes));
    return false;
  }
}

/** `save` only sends the settings that the member has changed. */
export function useFeedSettings(
  names: readonly (keyof NotificationSettings)[],
  typesName: TypesName,
  stored: Settings,
) {
  const [values, setValues] = useState(stored);
  const [hasFailed, setFailed] = useState(false);
  const loaded = useRef<Settings>(undefined);
  /** The values that were sent since the last load. A value is `undefined` if its request has failed. */
  const sent = useRef<Settings>({});
  /** Changes that may not be saved yet. When the settings are loaded again, they must not be overwritten. */
  const touched = useRef<Settings>({});
  const unsaved = () => settingChanges(touched.current, {...loaded.current, ...sent.current});

  const change = (changes: Settings) => {
    Object.assign(touched.current, changes);
    setValues(held => ({...held, ...changes}));
  };

  const load = useLatestCallback(async () => {
    await underWay;
    touched.current = unsaved();
    const response = pick(await UserController.refreshUserNotificationSettings(), [...names]);
    loaded.current = response;
    sent.current = {};
    setValues({...response, ...touched.current});
  });
  const reload = async () => {
    setFailed(false);
    const isLoaded = await tryAndLog('Loading the settings of the community', load);
    setFailed(!isLoaded && !loaded.current);
  };
  useOnMount(reload);
  useAppEvent(EVENT.CREATE_OPPORTUNITY.VENDOR_TYPE._REFRESH, tags => change({[typesName]: tags.map(({type}) => type)}));

  const save = useLatestCallback(() => {
    const changes = unsaved();
    if (!Object.keys(changes).length) return;
    Object.assign(sent.current, changes);
    const sending = send(changes).then(isSaved => {
      if (!isSaved) for (const name of names) if (name in changes) sent.current[name] = undefined;
    });
    underWay = Promise.all([underWay, sending]);
  });

  const types = (values[typesName] ?? []).map(tagOfType);
  return {
    values,
    types,
    hasFailed,
    change,
    reload,
    save,
    chooseTypes: (isDisabledOnZero: boolean, analyticsUnique: string) =>
      void openSelectedVendorType({data: types, noSelectionText: 'None selected', isDisabledOnZero, analyticsUnique}),
  };
}
