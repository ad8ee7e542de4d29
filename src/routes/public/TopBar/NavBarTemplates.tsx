import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {NavBarTitle} from './NavBarTitle';

/** Over the composer, which answers by offering its templates. */
export const NavBarTemplates = () => (
  <NavBarTitle text="Templates" onPress={() => void AppEventBus.asyncEmit(EVENT.COMPOSER.TEMPLATES._PRESSED)} />
);
