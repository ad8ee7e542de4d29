import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useLowerEdge} from '@/src/app/Components/notices/lowerEdge';

/** As high as the system's bar at the lower edge, at the end of what is drawn down to it. */
export function LowerEdge() {
  useLowerEdge();
  return <View style={{height: useSafeAreaInsets().bottom}} />;
}
