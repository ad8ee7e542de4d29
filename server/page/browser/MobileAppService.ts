import {nameCompany} from './api';
import {closeClassic, openClassic} from './classicFile/classicFile';
import {enqueueCommand} from './commandQueue';
import {log} from './log';
import {post} from './post';
import {opensSomething, reopenLastFile} from './reopenLastFile';
import {followButton} from './smartFile/focus';
import {closeSmartFile} from './smartFile/openFile';
import {runCommand} from './smartFile/runCommand';
import {openTool} from './tools/openTool';

let isAcknowledged = false;

export const isKnownToApp = () => isAcknowledged;

/** After the first call, the page no longer reopens the last file by itself. */
const opener =
  <Given extends unknown[]>(open: (...given: Given) => unknown) =>
  (...given: Given) => {
    opensSomething();
    return enqueueCommand(() => open(...given));
  };

const tool = (name: string, barTitle?: string) => opener(() => openTool(name, {}, barTitle));

/** The functions that the app calls by name. The app injects a script for each call. */
export const MobileAppService = {
  notifyAppLoadedAck() {
    isAcknowledged = true;
    reopenLastFile();
  },

  healthCheck: () => post('qn_app_native_controller_health_check', {type: 'ready'}),

  switchCompany: (id: string) =>
    enqueueCommand(() => {
      if (!nameCompany(id)) return;
      closeSmartFile();
      closeClassic();
    }),

  /** Commands run one after the other, so this message is posted once the view that was opened last is shown. */
  viewLoaded: () => enqueueCommand(() => post('qn_app_view_loaded')),

  nativeEvent(text: string) {
    log('in', text);
    const {eventName, eventData} = JSON.parse(text);
    if (/^go_to_flow/.test(eventName)) opensSomething();
    void enqueueCommand(() => runCommand(eventName, eventData ?? {}));
    followButton(eventName);
  },

  goToWorkspaceFile: opener(openClassic),
  goToWorkspace: opener((project: string) => openTool('payments', {project})),
  goToPayments: tool('payments', 'Payments'),
  goToProfitAndLoss: tool('profit-and-loss', 'Profit & Loss'),
  goToReports: tool('reports', 'Reports'),
  goToBankDetails: tool('bank-details', 'Bank account'),
  goToYearInReviewPage: tool('year-in-review'),
  goToNetworkProject: opener((project: string) => openTool('network-project', {project})),
  goToOpportunities: opener((asked: {opportunity_ids: string}) => openTool('opportunities', asked)),
};
