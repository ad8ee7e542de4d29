import {type ComponentType, useEffect, useState} from 'react';
import {tryAndLog} from '@/core/tryAndLog';

const Nothing = () => null;

/** If the script can't load, `Meanwhile` stays and the next instance tries again. React's `lazy` would crash. */
export function lazyComponent<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Meanwhile: ComponentType<Props> = Nothing,
) {
  let Loaded: ComponentType<Props> | undefined;

  return function LazyComponent(props: Props) {
    const [Part, setPart] = useState(() => Loaded ?? Meanwhile);
    useEffect(() => {
      // Another instance may have loaded the script since this one was rendered.
      void tryAndLog('A part of the screen', async () => {
        const loaded = Loaded ?? (await load());
        Loaded = loaded;
        setPart(() => loaded);
      });
    }, []);
    return <Part {...props} />;
  };
}
