import {LOG_IN_ROOT} from '@/constants/AppConstants/LOG_IN_ROOT';
import {LOG_OUT_ROOT} from '@/constants/AppConstants/LOG_OUT_ROOT';
import {AuthController} from '@/core/AuthController';
import {ConnectionController} from '@/core/ConnectionController';
import {Log} from '@/core/Log';
import {BaseController} from '@/model/controllers/BaseController';
import {isSignedOutStart} from '@/model/controllers/isSignedOutStart';
import {PublicRoutes} from '@/navigation/RouteNames';
import {Navigation} from '@/platform/navigation';
import {LogoutController} from './LogoutController';
import type {LoginOptions} from './signedInRoot';

/** Everything that only a signed-in member needs. It is fetched while a visitor reads the walkthrough. */
const loadSignedIn = () => import('./signedIn');

type Walkthrough = {runAfterMount?: () => unknown; extraData?: {isSessionError?: boolean}};

/** Decides what fills the screen: the walkthrough, or the five tabs of a signed-in member. */
export class AppController extends BaseController {
  static readonly instance = new AppController();

  rootResetCount = 0;
  private hasListeners = false;
}
