/*
 * Wraps the support chat: its visibility, its current user, its events and the content it can
 * open. The chat keeps one current user, which `setUser` replaces and both `resetUser` and
 * `registerUnidentifiedUser` clear, so the order of these calls decides to whom an event belongs.
 */
import {supportChat} from '@/platform/integrations/supportChat';
import {Globals} from './Globals';
import {Log} from './Log';
import {StoreAccess} from './StoreAccess';

interface ChatUser {
  id: string | null;
  email?: string | null;
  name?: string | null;
  companyId?: string | null;
  companyName?: string | null;
  company?: {id?: string | null; name?: string | null} | null;
}

/**
 * For calls whose failure has no consequence here; without a handler, each would surface as an
 * unhandled rejection.
 */
const ignore = (_error: unknown) => {};

/** The support chat. */
export class IntercomController {
  static readonly instance = new IntercomController();

  /**
   * Not the exact opposite of `hide`, which changes the launcher but sends no event about in-app
   * messages.
   */
  show() {
    supportChat.setLauncherVisible(true).catch(ignore);
    this.setInAppMessageVisibility(true);
  }

  hide() {
    supportChat.setLauncherVisible(false).catch(ignore);
  }

  /**
   * Reports the visibility as an event with metadata; it calls no separate setting of the chat.
   */
  setInAppMessageVisibility(isVisible: boolean) {
    this.logEventWrapped('in_app_messages', {isVisible});
  }

  /** Does nothing, because a chat message opens when the member taps its notification. */
  handlePushMessage() {}

  logEventWrapped(name: string, metadata?: object) {
    supportChat.logEvent(name, metadata);
  }

  setUser({id, email, name, companyId, companyName, company}: ChatUser, eventName: string) {
    // The name in `company` wins over `companyName`, which is used only if the former is null or
    // undefined.
    supportChat.setUser({
      userId: id,
      user_id: id,
      email,
      name,
      companies: [{company_id: companyId, name: company?.name ?? companyName}],
      custom_attributes: {js_version: Globals.SCRIPT_VERSION},
    });
    this.logEventWrapped(eventName, {extra: email}); // must follow `setUser`: events belong to the last user
  }

  async resetUser() {
    supportChat.setUser({});
    Log.log('INTERCOM: Logged out connected user!');
  }

  registerUnidentifiedUser() {
    supportChat.setUser({});
  }

  openIntercomChat() {
    void supportChat.openComposer();
  }

  sendTokenToIntercom(token: string) {
    supportChat.setPushToken(token);
  }

  displayFlowBuilderCarousel() {
    const id = StoreAccess.get()?.featureFlagStore.flowBuilderCarouselId;
    // Without a store or a configured carousel id, nothing opens.
    if (id) this.displayCarousel(id);
  }

  displayCarousel(id: string) {
    supportChat.openCarousel(id).catch(ignore);
  }

  displayArticle(id: string) {
    supportChat.openArticle(id).catch(ignore);
  }
}
