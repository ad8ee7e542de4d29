import {useWayBack} from '@/src/app/Components/useWayBack';
import {NotReadyPage} from '@/src/routes/public/NotReady/NotReadyPage';
import {NotReadySheet} from '@/src/routes/public/NotReady/NotReadySheet';

/** Stands where a member opens a screen or a sheet that is not built yet, in its form, and closes as it was opened. */
export function NotReady({componentId}: {componentId: string}) {
  const {presentation, close} = useWayBack(componentId);
  const isSheet = presentation === 'sheet' || presentation === 'overlay';
  return isSheet ? <NotReadySheet onClose={close} /> : <NotReadyPage componentId={componentId} onClose={close} />;
}
