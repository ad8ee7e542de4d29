import {useEffect, useState} from 'react';
import {Navigation} from '@/navigation/Navigation';

/** Returns false while another screen covers this one. Sheets and alerts don't count. */
export function useIsScreenVisible(componentId: string) {
  const [isVisible, setVisible] = useState(true);
  useEffect(() => {
    const follow = (event: 'appeared' | 'disappeared') =>
      Navigation.events().subscribe(event, screen => {
        if (screen.componentId === componentId) setVisible(event === 'appeared');
      });
    const stopFollowing = [follow('appeared'), follow('disappeared')];
    return () => {
      for (const stop of stopFollowing) stop();
    };
  }, [componentId]);
  return isVisible;
}
