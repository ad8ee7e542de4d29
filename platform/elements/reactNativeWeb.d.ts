declare module 'react-native-web/dist/exports/*' {
  const component: import('react').ElementType;
  export default component;
}
declare module 'react-native-web/dist/exports/Text/TextAncestorContext' {
  const context: import('react').Context<boolean>;
  export default context;
}
declare module 'react-native-web/dist/modules/AccessibilityUtil' {
  const tools: {propsToAccessibilityComponent(props: object): string | undefined};
  export default tools;
}
declare module 'react-native-web/dist/modules/createDOMProps' {
  export default function createDOMProps(tag: string, props: object, options: {writingDirection: string}): object;
}
declare module 'react-native-web/dist/modules/forwardedProps' {
  type Names = Record<string, true>;
  export const defaultProps: Names;
  export const accessibilityProps: Names;
  export const clickProps: Names;
  export const focusProps: Names;
  export const keyboardProps: Names;
  export const mouseProps: Names;
  export const touchProps: Names;
  export const styleProps: Names;
}
declare module 'react-native-web/dist/modules/useLocale' {
  export function useLocaleContext(): {direction: string};
}
