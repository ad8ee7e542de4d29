import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useOccupyBottomEdge} from '@/src/app/Components/notices/bottomEdge';

/** An empty space as high as the system's bar at the bottom of the screen, which would cover the content above it. */
export function BottomInset() {
  useOccupyBottomEdge();
  return <View style={{height: useSafeAreaInsets().bottom}} />;
}
