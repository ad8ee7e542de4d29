import {UserController} from '@/model/controllers/UserController';
import type {Params} from './Piece';

/** Who did it, by name; somebody who has been deleted since has none. */
export const nameOf = ({userId, userFullName}: Params) =>
  userFullName || UserController.getCachedUser(userId)?.name || 'Someone';

export const actor = (params: Params) =>
  params.userId && params.userId === UserController.getConnectedUserID() ? 'You' : nameOf(params);
