/*
 * Builds the web page in which an email is read: a header, a list of attachments and the letter
 * itself. The letter travels as escaped text in a `data-letter` attribute, and a script at the end
 * of the page parses it into a shadow root. Names, subjects and image addresses are escaped on
 * their way into the markup. Taps go the other way: the page's `tell` function posts a JSON
 * message with an event name and its data, which the screen's hook reads and acts on.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {FeedController} from '@/controllers/Projects/FeedController';
import {cleanEmailHtml} from '@/core/cleanEmailHtml';
import {getDatePlusTime} from '@/core/common/dayLabels';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {type DateLike, parseDate} from '@/core/date/parseDate';
import {escapeHTML} from '@/core/escapeHTML';
import {FlowController} from '@/model/controllers/FlowController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {emailIcons, fileKindIcons} from './emailIcons';
import {shownEmailCss} from './emailPageCss';

export interface ShownEmail {
  workspaceId: string;
  /** The sender's ID. */
  userId?: string;
  dateInput?: DateLike;
  feedItemId: string;
  username?: string | null;
  subject?: string | null;
  userImageUrl?: string | null;
  htmlBody?: string | null;
  isScheduled: boolean;
}

/**
 * The outer `type` is the kind of attachment and decides how it is drawn. `data.type` is the
 * narrower kind of file: it picks an icon and is reported on a tap.
 */
interface AttachmentItem {
  type: string;
  data: {
    id?: string;
    type?: string;
    name?: string | null;
    fileType?: string;
    url?: string | null;
    fullImageUrl?: string | null;
    iconImageUrl?: string | null;
    cloudinryImageUrl?: string | null;
  };
}

/** The message that the web page sends when the member taps something in it. */
export interface EmailPageMessage {
  eventName?: string;
  eventData?: {attachmentType?: string; fileType?: string; id?: string; url?: string};
}

/**
 * Stands between single quotes in the page's script, so it must not contain a quote itself. The
 * screen's hook compares incoming messages with it.
 */
export const TAP_ON_LINK = 'tap_on_link';

const {_TAP_ON_TOP, _TAP_ON_ITEM} = EVENT.SHARED;
const {_FILE, _QN_FILE, _IMAGE, _FLOW} = WORKSPACE_FILES;
const MS_PER_DAY = 24 * 60 * 60 * 1000;
const SHOWN_NAMES = 3;

const escaped = (text?: string | null) => escapeHTML(text ?? '');

/** The web page only reports real taps by the member. Links don't open in the page itself, but in a browser. */
const PAGE_SCRIPT = `
  function tell(eventName, eventData) {
    if (eventName && window.ReactNativeWebView) ReactNativeWebView.postMessage(JSON.stringify({eventName, eventData: eventData || {}}));
  }
  addEventListener('click', function (event) {
    var link = event.composedPath().find(function (node) { return node.matches && node.matches('a[href], area[href]'); });
    if (!link) return;
    event.preventDefault();
    if (event.isTrusted) tell('${TAP_ON_LINK}', {url: link.getAttribute('href')});
  });
  addEventListener('keydown', function (event) {
    if (event.key === 'Enter' && event.target.getAttribute('role') === 'button') event.target.click();
  });
`;

/**
 * Renders the email in a shadow root, so that its styles don't change the header above it. The email is parsed as a
 * whole document, because many emails have styles for their `body`.
 */
const EMAIL_SCRIPT = `
  (function (place) {
    var root = place.attachShadow({mode: 'open'});
    root.innerHTML = '<style></style><div class="letter"></div>';
    root.firstChild.textContent = ${JSON.stringify(shownEmailCss)};
    root.lastChild.append(new DOMParser().parseFromString(place.dataset.letter, 'text/html').documentElement);
  })(document.currentScript.previousElementSibling.firstChild);
`;

/** The whole script is escaped, so that no value can end the attribute. */
const tapTells = (eventName: string, eventData: EmailPageMessage['eventData'] = {}) =>
  `role="button" tabindex="0" onclick="${escapeHTML(`tell(${JSON.stringify(eventName)}, ${JSON.stringify(eventData)})`)}"`;

/**
 * Escapes the address only. `className` and `alt` go in as they are, so pass fixed text for them.
 */
const picture = (className: string, address?: string | null, alt = '') =>
  `<img class="${className}" alt="${alt}" src="${escaped(address)}">`;

/** Lists the participants of the project, even if only some of them got the email. */
function recipientsLine({workspaceId, userId}: ShownEmail) {
  // An unknown project counts as one without other members, which leaves just "To ". With five
  // others, three names are shown and `rest` is 2, so the line ends in "... +2". The caller
  // escapes the finished line.
  const others = WorkspaceController.getWorkspaceById(workspaceId)?.getWorkspaceMemberExclusive(userId) ?? [];
  const names = others.slice(0, SHOWN_NAMES).map(person => person.getUserFirstName() ?? '');
  const rest = others.length - names.length;
  return `To ${names.join(', ')}${rest > 0 ? `... +${rest}` : ''}`;
}

/**
 * A scheduled email shows its day, however near it is. For others the age decides: 25 hours ago
 * gives -90,000,000 ms, which is below -86,400,000, so the date is shown, while one hour ago gives
 * -3,600,000 and shows the time of day. Without a date the text is empty.
 */
function dateText({dateInput, isScheduled}: ShownEmail) {
  const date = dateInput === undefined ? undefined : parseDate(dateInput);
  if (!date) return '';
  if (isScheduled) return formatWithPattern(date, 'MMM DD');
  return date.getTime() - Date.now() <= -MS_PER_DAY ? getDatePlusTime(date) : formatWithPattern(date, 'h:mm A');
}

/**
 * A plain file shows its `fileType` as text. An image or a flow shows its thumbnail and, if it has
 * none, falls through to the icon for its `data.type`, as a `_QN_FILE` does. Other types get no
 * icon.
 */
function attachmentIcon({type, data}: AttachmentItem) {
  if (type === _FILE) return `<span class="email-header__attachments__item__file">${escaped(data.fileType)}</span>`;
  if (type === _IMAGE || type === _FLOW) {
    const thumbnail = data.iconImageUrl || data.cloudinryImageUrl;
    // Drops the request for HEIC, a format that many web views can't display: "w_24,f_heic"
    // becomes "w_24".
    if (thumbnail) return picture('email-header__attachments__item__image', thumbnail.replace(',f_heic', ''));
  } else if (type !== _QN_FILE) return '';
  return picture('icon-email-attachment', fileKindIcons[data.type ?? '']);
}

export function getAttachmentsHtml(items: AttachmentItem[] = []) {
  if (!items.length) return '';
  const rows = items.map(item => {
    const {type, data} = item;
    // Becomes the argument of the hook's `openAttachment`. If `data.type` is missing, the outer
    // type takes its place, so a flow is still reported as `_FLOW`.
    const eventData = {
      attachmentType: type,
      fileType: data.type || type,
      id: data.id ?? '',
      url: data.fullImageUrl || data.url || '',
    };
    return `<li class="email-header__attachments__item" ${tapTells(_TAP_ON_ITEM, eventData)}>${attachmentIcon(item)}<span class="email-header__attachments__name">${escaped(data.name || data.type || type)}</span>${picture('email-header__attachments__arrow__right', emailIcons.arrowRight)}</li>`;
  });
  // The empty `ontouchstart` makes WebKit on iOS apply the `:active` style during a touch.
  return `<ul class="email-header__attachments" ontouchstart="">${rows.join('')}</ul>`;
}

/** Returns the HTML of a page that shows an email and its header. Scripts in the email don't run. */
export function generateHtmlToPresent(email: ShownEmail) {
  const {feedItemId, username, subject, userImageUrl, htmlBody, isScheduled} = email;
  // Without a feed item this is `undefined`, and the page gets no list of attachments.
  const attachments = FeedController.getFeedItemById(feedItemId)?.getItemsArray({
    size: 24,
    flowGetter: id => FlowController.getExistingFlowWithId(id),
  });
  // Without a picture the avatar is the first character of the name. The spread splits by code
  // point, so an emoji at the start isn't cut in half, as it would be by `username[0]`.
  const avatar = userImageUrl ? `<img alt="" src="${escaped(userImageUrl)}">` : escaped([...(username ?? '')][0]);

  // The end of this markup depends on its exact shape. `EMAIL_SCRIPT` takes the element before its
  // own tag and then that element's `firstChild`, so the wrapper must come directly before the
  // script, and no space or line break may stand between the wrapper and the inner `div`.
  // Otherwise `firstChild` would be a text node, which can't hold a shadow root.
  return `
<script>${PAGE_SCRIPT}</script>
<div class="email-header--subject" role="heading" aria-level="1">${escaped(subject || 'No subject')}</div>
<div class="email-header--item" ${tapTells(_TAP_ON_TOP)}>
  <div class="email-header--avatar">${avatar}</div>
  <div class="email-header--text">
    <div class="email-header--name">${escaped(username)}</div>
    <div class="email-header--to-wrapper"><span class="email-header--title">${escaped(recipientsLine(email))}</span></div>
  </div>
  <div>
    <div class="email-header--time">${isScheduled ? picture('email-header__attachments__schedule__icon', emailIcons.clock, 'clock') : ''}${dateText(email)}</div>
    <span style="display: flex; justify-content: flex-end">${picture('email-header__attachments__arrow__down', emailIcons.arrowDown, 'arrow-down')}</span>
  </div>
</div>
${getAttachmentsHtml(attachments as AttachmentItem[] | undefined)}
<hr class="email-header--divider">
<div class="email-content--wrapper"><div data-letter="${escapeHTML(cleanEmailHtml(htmlBody ?? ''))}"></div></div>
<script>${EMAIL_SCRIPT}</script>`;
}
