import {UserService} from './UserService';

/** Tells the server that the member's app is running, and learns whether the session still holds. */
export const HandshakeService = {
  async heyMobileHandshake(userId: string) {
    await UserService.heyMobileHandshake(userId);
  },
};
