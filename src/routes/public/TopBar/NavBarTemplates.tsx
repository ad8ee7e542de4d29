import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {NavBarTitle} from './NavBarTitle';

/** The title of the email composer. A tap sends an event, and the composer then shows its templates. */
export const NavBarTemplates = () => (
  <NavBarTitle text="Templates" onPress={() => void AppEventBus.asyncEmit(EVENT.COMPOSER.TEMPLATES._PRESSED)} />
);
