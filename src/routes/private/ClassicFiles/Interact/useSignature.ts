import {useEffect, useState} from 'react';
import {FileInteractionCommands} from '@/bridge/FileInteractionCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {Navigation} from '@/navigation/Navigation';
import {PublicRoutes} from '@/navigation/RouteNames';
import type {TopBarOptions} from '@/platform/navigation/types';

const {signCancel, signCompleted} = FileInteractionCommands;

interface Signature {
  file?: NonRealmWorkspaceFile;
  /** The prefix for the IDs of the top bar's buttons. */
  screen: string;
  /** Returns the top bar that is shown again after signing. */
  getBar(): TopBarOptions;
  onSaved(source: 'top' | 'bottom'): void;
}

/**
 * While the member signs in the web page, the top bar and the button below the page only save or cancel the signature.
 */
export function useSignature(componentId: string, {file, screen, getBar, onSaved}: Signature) {
  const [isSigning, setSigning] = useState(false);
  const cancelId = `${screen}.cancel`;
  const saveId = `${screen}.save`;

  const cancel = () => {
    injectJavaScript(signCancel());
    setSigning(false);
  };
  const save = (source: 'top' | 'bottom') => {
    injectJavaScript(signCompleted());
    setSigning(false);
    onSaved(source);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the bar only changes when signing starts or ends
  useEffect(() => {
    if (!isSigning) return;
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'counter_sign', {file_type: file?.type});
    const title = {
      name: PublicRoutes.NavBarDynamicTitleBar,
      alignment: 'center',
      passProps: {title: 'Signature'},
    } as const;
    Navigation.mergeOptions(componentId, {
      topBar: {
        title: {component: title},
        leftButtons: [{id: cancelId, icon: ICON_IMAGE.NAV_BAR._BACK, color: Colors.GREY._TWO}],
        rightButtons: [
          {
            id: saveId,
            text: file?.canEdit() ? 'SAVE' : 'DONE',
            color: Colors.BLUE._THREE,
            fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD,
          },
        ],
      },
    });
    return () => Navigation.mergeOptions(componentId, {topBar: getBar()});
  }, [isSigning]);

  return {
    isSigning,
    open: () => setSigning(true),
    cancel,
    button: {text: file?.canEdit() ? 'SAVE & ACCEPT' : 'DONE', onPress: () => save('bottom')},
    /** Handles a button of the top bar. Returns true if the button belongs to the signature. */
    onButton(id: string) {
      if (id === cancelId) cancel();
      else if (id === saveId) save('top');
      else return false;
      return true;
    },
  };
}
