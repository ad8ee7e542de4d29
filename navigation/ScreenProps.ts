import type {ComponentType} from 'react';
import type {ComponentLayout} from '@/platform/navigation/types';
import type {privateBindings} from '@/src/routes/privateBindings';
import type {publicBindings} from '@/src/routes/publicBindings';
import type {PrivateRoutes, PublicRoutes} from './RouteNames';

type Names = typeof PublicRoutes & typeof PrivateRoutes;
type Bindings = typeof publicBindings & typeof privateBindings;

type ScreenOf<Binding> = Binding extends {load: () => Promise<infer Screen>} ? Screen : never;
type GivenProps<Screen> = Screen extends ComponentType<infer Props> ? Omit<Props, 'componentId'> : object;

/** From each route's name to what its screen wants to be given. A screen that is not built yet takes anything. */
export type ScreenProps = {[Key in keyof Names as Names[Key]]: GivenProps<ScreenOf<Bindings[Key]>>};
export type RouteName = keyof ScreenProps;

/** A screen that needs nothing may be opened without props. */
export type PassProps<Name extends RouteName> =
  Record<never, never> extends ScreenProps[Name] ? {passProps?: ScreenProps[Name]} : {passProps: ScreenProps[Name]};

type ScreenLayouts = {
  [Name in RouteName]: Omit<ComponentLayout, 'name' | 'passProps'> & {name: Name} & PassProps<Name>;
};
/** What opens a screen, checked against the screen itself. */
export type ScreenLayout<Name extends RouteName = RouteName> = ScreenLayouts[Name];

/** A sheet gets all that it needs in `data`. */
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
