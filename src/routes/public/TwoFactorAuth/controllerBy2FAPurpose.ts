import {LoginController} from '@/controllers/Login/LoginController';

/** What the code screen asks of the one whom it serves. */
export interface CodeController {
  isLoginInProgress(): boolean;
  /** Sends the first code, where the login has not done so. */
  begin2FA?(componentId: string): Promise<unknown>;
  sendCode(method: 'sms' | 'call'): Promise<unknown>;
  /** Rejects with {error, is2FAError: true} when the member may try another code. */
  onSubmitCode(componentId: string, code: string): Promise<unknown>;
}

/** A login does without the banking controller, which enters itself before it opens the screen. */
export const controllerBy2FAPurpose: Record<string, CodeController> = {login: LoginController};
