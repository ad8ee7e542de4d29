import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

/** As high as the system's bar at the lower edge, at the end of what is drawn down to it. */
export const LowerEdge = () => <View style={{height: useSafeAreaInsets().bottom}} />;
