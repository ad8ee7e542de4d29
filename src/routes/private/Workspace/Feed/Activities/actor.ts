import {UserController} from '@/model/controllers/UserController';
import type {Params} from './Piece';

/** The name of the person who did something. The server has no name for people who have been deleted. */
export const nameOf = ({userId, userFullName}: Params) =>
  userFullName || UserController.getCachedUser(userId)?.name || 'Someone';

export const actor = (params: Params) =>
  params.userId && params.userId === UserController.getConnectedUserID() ? 'You' : nameOf(params);
