import type {Endpoints} from '../http/endpoints';
import {companyEndpoints} from './companies';
import {eventEndpoints} from './events';
import {identityEndpoints} from './identities';
import {inquiryEndpoints} from './inquiries';
import {messageEndpoints} from './messages';
import {outsideEndpoints} from './outside';
import {pendingTaskEndpoints} from './pendingTasks';
import {pictureEndpoints} from './pictures';
import {pipelineEndpoints} from './pipeline';
import {profileEndpoints} from './profile';
import {projectMemberEndpoints} from './projectMembers';
import {projectEndpoints} from './projects';
import {loginEndpoints, signInEndpoints} from './signIn';

/** Everything that the service answers. Of two addresses that fit a call, the one named first answers. */
export const allEndpoints: Endpoints[] = [
  signInEndpoints,
  loginEndpoints,
  identityEndpoints,
  outsideEndpoints,
  profileEndpoints,
  companyEndpoints,
  pictureEndpoints,
  pipelineEndpoints,
  projectEndpoints,
  eventEndpoints,
  projectMemberEndpoints,
  messageEndpoints,
  inquiryEndpoints,
  pendingTaskEndpoints,
];
