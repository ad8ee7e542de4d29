import {onLoginFinished} from '@/controllers/Login/onLoginFinished';
import {UserController} from '@/model/controllers/UserController';

export const letNewMemberIn = () =>
  onLoginFinished({email: UserController.getConnectedUser().email ?? '', onRegister: true});
