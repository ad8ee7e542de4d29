/*
 * Holds the title and address being edited and passes them to a callback that the opener registers
 * with `setSetLinkAction`. `approve` validates, delivers the link, closes the modal and then
 * resets, whereas `dismiss` only closes it.
 */
import {makeAutoObservable} from 'mobx';
import {isValidUrl} from '@/core/common/webAddress';
import {closeScreen} from './closeScreen';
import {reportPageLoad} from './reportPageLoad';

type SetLink = (url: string, title?: string) => void;

/** The link that a member adds to an email. */
export class EditLinkStore {
  readonly analyticsPage = 'edit_link';

  componentId?: string = undefined;
  title?: string = undefined;
  url?: string = undefined;
  urlError?: string = undefined;
  setLinkAction?: SetLink = undefined;

  constructor() {
    makeAutoObservable(this, {analyticsPage: false}, {deep: false});
  }

  get isLinkNameValid() {
    return !!this.title?.trim();
  }

  get isUrlValid() {
    return !!this.url && isValidUrl(this.url.trim());
  }

  setComponentId(id: string) {
    this.componentId = id;
  }

  setTitle(title: string) {
    this.title = title;
  }

  setUrl(url: string) {
    this.url = url;
    // Typing hides the last error; the address isn't checked again until `approve`.
    this.urlError = undefined;
  }

  setUrlError(text: string) {
    this.urlError = text;
  }

  setSetLinkAction(callback: SetLink) {
    this.setLinkAction = callback;
  }

  approve() {
    // An invalid address stops here, so the modal stays open and the callback isn't called. The
    // title isn't checked.
    if (!this.url || !this.isUrlValid) return this.setUrlError('Please enter a valid URL');
    this.setLinkAction?.(this.url.trim(), this.title);
    this.close('approveEditLink');
    // Must come after `close`, which still needs `componentId` to tell which modal to close.
    this.reset();
  }

  onPageLoad() {
    void reportPageLoad('Edit Link Screen View', this.analyticsPage);
  }

  dismiss() {
    this.close('editLinkDismiss');
  }

  reset() {
    this.urlError = undefined;
    this.componentId = undefined;
  }

  private close(source: string) {
    void closeScreen('dismissModal', this.componentId, source);
  }
}
