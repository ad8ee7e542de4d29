import type {Endpoints} from '../http/endpoints';
import {companyEndpoints} from './companies';
import {identityEndpoints} from './identities';
import {outsideEndpoints} from './outside';
import {pictureEndpoints} from './pictures';
import {profileEndpoints} from './profile';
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
];
