'use dom';

import DOMPurify from 'dompurify';
import {useEffect, useRef} from 'react';
import Squire from 'squire-rte';

/** For performance measurements: the editor package without the app's own code. */
export default function BareEditor() {
  const root = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const squire = new Squire(root.current as HTMLDivElement, {
      sanitizeToDOMFragment: html => DOMPurify.sanitize(html, {RETURN_DOM_FRAGMENT: true}),
    });
    squire.focus();
    return () => squire.destroy();
  }, []);
  return <div ref={root} style={{height: '100%'}} />;
}
