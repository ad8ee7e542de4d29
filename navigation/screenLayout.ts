import type {Options} from '@/platform/navigation/types';
import type {DataOf, RouteName, ScreenLayout, ScreenProps} from './ScreenProps';

/** A layout whose props are checked against the named screen. For functions that can open different screens. */
export const screenLayout = <Name extends RouteName>(name: Name, passProps?: ScreenProps[Name], options?: Options) =>
  ({name, passProps, options}) as ScreenLayout;

/** The same for a sheet, which gets all its values in the prop `data`. */
export const sheetLayout = <Name extends RouteName>(name: Name, data?: DataOf<Name>, options?: Options) =>
  ({name, passProps: {data}, options}) as ScreenLayout;
