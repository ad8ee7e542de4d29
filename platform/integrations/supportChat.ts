/*
 * Connects the app with the support service: messages, events and push tokens go into an outbox,
 * while articles and tours open in the in-app browser. Each entry carries the user set last, so
 * `setUser` should come before the other calls. The chat launcher is an overlay, and `launcherId`
 * tells whether it is shown.
 */
import {buildConfiguration} from '../buildConfiguration';
import {showAlert} from '../dialogs';
import {openInAppBrowser} from '../inAppBrowser';
import {Navigation} from '../navigation';
import {serviceOutbox} from './serviceOutbox';

const LAUNCHER = 'platform/chatLauncher';

const outbox = serviceOutbox('support_chat');

let user: object = {};
let launcherId: string | undefined;

/**
 * `details` is spread last, so a field in it would replace `type`, `user` or `at`.
 */
const add = (type: string, details: object = {}) => outbox.add({type, user, at: new Date().toISOString(), ...details});

export const supportChat = {
  setUser(given: object) {
    user = given;
    add('user');
  },

  logEvent: (name: string, metadata?: object) => add('event', {name, metadata}),
  setPushToken: (push_token: string) => add('push_token', {push_token}),

  async openComposer(text?: string) {
    // Loaded on demand, so the form's code isn't needed until a member writes.
    const {writeMessage} = await import('./writeMessage');
    const message = await writeMessage({
      title: 'Message us',
      hint: 'How can we help?',
      action: 'Send message',
      text,
    });
    // Without a text, nothing is queued and no thanks are shown.
    if (!message) return;
    add('message', {text: message});
    showAlert('Thank you', 'Your message was sent. We’ll reply by email.');
  },

  openArticle: (id: string) =>
    openInAppBrowser(`${buildConfiguration.helpCentreUrl}/articles/${encodeURIComponent(id)}`),
  openCarousel: (id: string) => openInAppBrowser(`${buildConfiguration.helpCentreUrl}/tours/${encodeURIComponent(id)}`),

  async setLauncherVisible(isVisible: boolean) {
    if (isVisible === !!launcherId) return;
    if (!isVisible) {
      const id = launcherId as string;
      // Cleared before the wait, so that a second call to hide returns at the check above and
      // doesn't dismiss the same overlay twice.
      launcherId = undefined;
      await Navigation.dismissOverlay(id);
      return;
    }
    // Set before the overlay appears, so that a second call to show it in the meantime does
    // nothing.
    launcherId = LAUNCHER;
    Navigation.registerComponent(LAUNCHER, () => import('./ChatLauncher').then(module => module.ChatLauncher));
    // Touches beside the launcher still reach the screen below.
    const options = {overlay: {interceptTouchOutside: false}};
    await Navigation.showOverlay({component: {name: LAUNCHER, id: LAUNCHER, options}});
  },
};
