import {nameCompany} from './api';
import {inLine} from './commandLine';
import {log} from './log';
import {post} from './post';
import {closeSmartFile} from './smartFile/openFile';
import {runCommand} from './smartFile/runCommand';

let isAcknowledged = false;

export const isKnownToApp = () => isAcknowledged;

/** What the app calls by name, one call a script. */
export const MobileAppService = {
  notifyAppLoadedAck() {
    isAcknowledged = true;
  },

  healthCheck: () => post('qn_app_native_controller_health_check', {type: 'ready'}),

  switchCompany: (id: string) =>
    inLine(() => {
      closeSmartFile();
      nameCompany(id);
    }),

  /** Answers once the view that was opened last stands. */
  viewLoaded: () => inLine(() => post('qn_app_view_loaded')),

  nativeEvent(text: string) {
    log('in', text);
    const {eventName, eventData} = JSON.parse(text);
    void inLine(() => runCommand(eventName, eventData ?? {}));
  },
};
