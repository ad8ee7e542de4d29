import {type Failure, get, nameCompany} from './api';
import {appWindow} from './appWindow';
import {enqueueCommand} from './commandQueue';
import {isKnownToApp, MobileAppService} from './MobileAppService';
import {type Member, setMember} from './member';
import {openPath} from './paths';
import {post} from './post';

const REPEAT_AFTER = 500;
const MAX_REPORTS = 20;

/** Repeats the message until the app has responded. */
function report(times = 1) {
  if (isKnownToApp()) return;
  post('qn_app_native_controller_loaded', {type: 'native'});
  if (times < MAX_REPORTS) setTimeout(report, REPEAT_AFTER, times + 1);
}

async function start() {
  try {
    const member = await get<Member>('/app/api/me');
    setMember(member);
    nameCompany(member.company._id);
  } catch (error) {
    const {message, status} = error as Failure;
    // Without a valid session, the app has to renew it and load the page again.
    post('server_error', {type: status === 401 ? 'auth_login_error' : 'page_load_error', message});
    return;
  }
  appWindow.openInjector(MobileAppService);
  report();
  await openPath(location.pathname);
}

document.execCommand('defaultParagraphSeparator', false, 'p');
void enqueueCommand(start);
