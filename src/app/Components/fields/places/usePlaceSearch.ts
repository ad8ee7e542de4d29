import {useEffect, useState} from 'react';
import {LatestRequest} from '@/core/LatestRequest';
import {Log} from '@/core/Log';
import {type Place, type PlaceSuggestion, places} from '@/platform/integrations/places';

const MIN_TEXT_LENGTH = 2;
const MS_OF_QUIET = 200;

/** The service also finds streets, which are followed by their city and so have more parts than "Austin, TX, USA". */
const isCity = ({fullText}: PlaceSuggestion) => fullText.split(',').length <= 3;

/** `lookUp` passes the selected place to `onFound`, unless the member has typed something else in the meantime. */
export function usePlaceSearch(kind: 'city' | 'address', initialText = '', onFound: (place: Place) => void) {
  const [text, setText] = useState(initialText);
  const [suggestions, setSuggestions] = useState<PlaceSuggestion[]>([]);
  const [status, setStatus] = useState<'idle' | 'ready' | 'failed'>('idle');
  const [loadingId, setLoadingId] = useState<string>();
  const [requests] = useState(() => new LatestRequest());

  const search = async () => {
    const isCurrent = requests.startLatest();
    try {
      const found = text.length < MIN_TEXT_LENGTH ? [] : await places.suggest(text);
      if (!isCurrent()) return;
      setSuggestions(kind === 'city' ? found.filter(isCity) : found);
      setStatus(text.length < MIN_TEXT_LENGTH ? 'idle' : 'ready');
    } catch (error) {
      Log.log('No addresses were suggested', error);
      if (!isCurrent()) return;
      setSuggestions([]); // they belong to another text
      setStatus('failed');
    }
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new text begins a new search
  useEffect(() => {
    requests.invalidate();
    const timer = setTimeout(search, MS_OF_QUIET);
    return () => {
      clearTimeout(timer);
      requests.invalidate();
    };
  }, [text]);

  const lookUp = async ({placeID}: PlaceSuggestion) => {
    const isCurrent = requests.start();
    setLoadingId(placeID);
    try {
      const place = await places.details(placeID);
      if (isCurrent()) onFound(place);
    } catch (error) {
      Log.log('A place could not be looked up', error);
      if (isCurrent()) setStatus('failed');
    }
    setLoadingId(undefined);
  };

  return {text, setText, suggestions, status, search, loadingId, lookUp};
}
