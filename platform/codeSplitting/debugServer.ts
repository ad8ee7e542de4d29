// What the debug server needs for hot reload and for the scripts that it cuts.
if (__DEV__) {
  require('expo/src/async-require/setup');
  require('expo/src/async-require');
}
