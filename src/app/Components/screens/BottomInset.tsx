import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useOccupyBottomEdge} from '@/src/app/Components/notices/bottomEdge';

/**
 * An empty space as high as the system's bar at the bottom of the screen, so that this bar doesn't cover the content
 * above.
 */
export function BottomInset() {
  useOccupyBottomEdge();
  return <View style={{height: useSafeAreaInsets().bottom}} />;
}
