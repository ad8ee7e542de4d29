import type {Options} from '@/platform/navigation/types';
import type {DataOf, RouteName, ScreenLayout, ScreenProps} from './ScreenProps';

/** For functions that open several screens: each call is checked against the screen that it names. */
export const screenLayout = <Name extends RouteName>(name: Name, passProps?: ScreenProps[Name], options?: Options) =>
  ({name, passProps, options}) as ScreenLayout;

/** A sheet gets all that it needs in `data`. */
export const sheetLayout = <Name extends RouteName>(name: Name, data?: DataOf<Name>, options?: Options) =>
  ({name, passProps: {data}, options}) as ScreenLayout;
