import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useOccupyBottomEdge} from '@/src/app/Components/notices/bottomEdge';

/** As high as the system's bar at the lower edge, at the end of what is drawn down to it. */
export function BottomInset() {
  useOccupyBottomEdge();
  return <View style={{height: useSafeAreaInsets().bottom}} />;
}
