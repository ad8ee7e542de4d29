import {UserService} from './UserService';

/** Tells the server that the member's app is running. Rejects if the session has ended or the request has failed. */
export const HandshakeService = {
  async heyMobileHandshake(userId: string) {
    await UserService.heyMobileHandshake(userId);
  },
};
