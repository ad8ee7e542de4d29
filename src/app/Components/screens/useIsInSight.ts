import {useEffect, useState} from 'react';
import {Navigation} from '@/navigation/Navigation';

/** False while another screen covers this one. Sheets and alerts do not count. */
export function useIsInSight(componentId: string) {
  const [isInSight, setInSight] = useState(true);
  useEffect(() => {
    const follow = (event: 'appeared' | 'disappeared') =>
      Navigation.events().subscribe(event, screen => {
        if (screen.componentId === componentId) setInSight(event === 'appeared');
      });
    const stopFollowing = [follow('appeared'), follow('disappeared')];
    return () => {
      for (const stop of stopFollowing) stop();
    };
  }, [componentId]);
  return isInSight;
}
