import type {Endpoints} from '../http/endpoints';
import {clientEndpoints} from '../page/clientEndpoints';
import {openPageEndpoints, pageEndpoints, pageSessionEndpoints} from '../page/endpoints';
import {blogEndpoints} from './blog';
import {calendarEndpoints} from './calendar';
import {classicFileChangeEndpoints} from './classicFileChanges';
import {classicFileEndpoints} from './classicFiles';
import {classicPaymentEndpoints} from './classicPayments';
import {classicPriceEndpoints} from './classicPrices';
import {communityEndpoints} from './community';
import {companyEndpoints} from './companies';
import {companyTemplateEndpoints} from './companyTemplates';
import {contactEndpoints} from './contacts';
import {eventEndpoints} from './events';
import {financeEndpoints} from './finance';
import {financeSignInEndpoints} from './financeSignIn';
import {identityEndpoints} from './identities';
import {imageEndpoints} from './images';
import {inquiryEndpoints} from './inquiries';
import {meetingEndpoints} from './meetings';
import {messageEndpoints} from './messages';
import {newFileEndpoints} from './newFiles';
import {notificationEndpoints} from './notifications';
import {outsideEndpoints} from './outside';
import {paymentReportEndpoints} from './paymentReport';
import {pendingTaskEndpoints} from './pendingTasks';
import {pictureEndpoints} from './pictures';
import {pipelineEndpoints} from './pipeline';
import {plainPageEndpoints} from './plainPages';
import {postEndpoints} from './posts';
import {profileEndpoints} from './profile';
import {projectMemberEndpoints} from './projectMembers';
import {projectEndpoints} from './projects';
import {pushMessageEndpoints} from './pushMessages';
import {refundEndpoints} from './refunds';
import {searchEndpoints} from './search';
import {loginEndpoints, signInEndpoints} from './signIn';
import {smartFilePaymentEndpoints} from './smartFilePayments';
import {smartFileEndpoints} from './smartFiles';
import {taskEndpoints} from './tasks';
import {templateEndpoints} from './templates';
import {unusedEndpoints} from './unused';

/** If two paths match a request, the first one in this list handles it. */
export const allEndpoints: Endpoints[] = [
  signInEndpoints,
  loginEndpoints,
  identityEndpoints,
  outsideEndpoints,
  profileEndpoints,
  companyEndpoints,
  pictureEndpoints,
  imageEndpoints,
  pipelineEndpoints,
  projectEndpoints,
  eventEndpoints,
  projectMemberEndpoints,
  messageEndpoints,
  inquiryEndpoints,
  pendingTaskEndpoints,
  smartFileEndpoints,
  smartFilePaymentEndpoints,
  templateEndpoints,
  classicFileEndpoints,
  classicFileChangeEndpoints,
  classicPriceEndpoints,
  classicPaymentEndpoints,
  companyTemplateEndpoints,
  refundEndpoints,
  financeSignInEndpoints,
  financeEndpoints,
  contactEndpoints,
  searchEndpoints,
  taskEndpoints,
  notificationEndpoints,
  pushMessageEndpoints,
  meetingEndpoints,
  calendarEndpoints,
  paymentReportEndpoints,
  newFileEndpoints,
  plainPageEndpoints,
  blogEndpoints,
  openPageEndpoints,
  pageSessionEndpoints,
  pageEndpoints,
  clientEndpoints,
  communityEndpoints,
  postEndpoints,
  unusedEndpoints,
];
