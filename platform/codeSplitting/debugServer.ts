// The development server needs these modules for hot reload and for the scripts that it splits.
if (__DEV__) {
  require('expo/src/async-require/setup');
  require('expo/src/async-require');
}
