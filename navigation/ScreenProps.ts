import type {ComponentType} from 'react';
import type {ComponentLayout} from '@/platform/navigation/types';
import type {privateBindings} from '@/src/routes/privateBindings';
import type {publicBindings} from '@/src/routes/publicBindings';
import type {PrivateRoutes, PublicRoutes} from './RouteNames';

type Names = typeof PublicRoutes & typeof PrivateRoutes;
type Bindings = typeof publicBindings & typeof privateBindings;

type ScreenOf<Binding> = Binding extends {load: () => Promise<infer Screen>} ? Screen : never;
type GivenProps<Screen> = Screen extends ComponentType<infer Props> ? Omit<Props, 'componentId'> : object;

/** The props of each route's screen. A screen that isn't built yet accepts any props. */
export type ScreenProps = {[Key in keyof Names as Names[Key]]: GivenProps<ScreenOf<Bindings[Key]>>};
export type RouteName = keyof ScreenProps;

/** `passProps` may be left out if the screen has no required props. */
export type PassProps<Name extends RouteName> =
  Record<never, never> extends ScreenProps[Name] ? {passProps?: ScreenProps[Name]} : {passProps: ScreenProps[Name]};

type ScreenLayouts = {
  [Name in RouteName]: Omit<ComponentLayout, 'name' | 'passProps'> & {name: Name} & PassProps<Name>;
};
/** TypeScript checks its `passProps` against the props of that screen. */
export type ScreenLayout<Name extends RouteName = RouteName> = ScreenLayouts[Name];

/** The type of a sheet's `data`. Sheets get all their values in this prop. */
export type DataOf<Name extends RouteName> = string extends keyof ScreenProps[Name]
  ? // biome-ignore lint/suspicious/noExplicitAny: not built yet
    any
  : ScreenProps[Name] extends {data?: infer Data}
    ? NonNullable<Data>
    : object;
export type SheetArguments<Name extends RouteName> =
  Record<never, never> extends ScreenProps[Name]
    ? [data?: DataOf<Name>]
    : Record<never, never> extends DataOf<Name>
      ? [data?: DataOf<Name>]
      : [data: DataOf<Name>];
