/** Missing from the types that Expo ships with its sources. */
interface Window {
  $$EXPO_INITIAL_PROPS?: unknown;
}
