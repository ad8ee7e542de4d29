import {type ComponentType, useEffect, useState} from 'react';
import {tryAndLog} from '@/core/tryAndLog';

const Nothing = () => null;

/**
 * A part of a screen whose script comes when it is first drawn. When the script gets lost, its place keeps what stands
 * there meanwhile, and the next time it is drawn asks again. React's `lazy` would take the whole app down.
 */
export function lazyComponent<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Meanwhile: ComponentType<Props> = Nothing,
) {
  let Loaded: ComponentType<Props> | undefined;

  return function LazyComponent(props: Props) {
    const [Part, setPart] = useState(() => Loaded ?? Meanwhile);
    useEffect(() => {
      // It may have come for another place since this one was drawn.
      void tryAndLog('A part of the screen', async () => {
        const loaded = Loaded ?? (await load());
        Loaded = loaded;
        setPart(() => loaded);
      });
    }, []);
    return <Part {...props} />;
  };
}
