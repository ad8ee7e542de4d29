import {useEffect, useState} from 'react';
import {Screens} from '@/constants/Screens';
import type {LocationChooser} from '@/controllers/Projects/LocationViewController';
import {AnswerGuard} from '@/core/AnswerGuard';
import {Log} from '@/core/Log';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {type PlaceSuggestion, places} from '@/platform/services/places';
import {useNavigationScreen} from '@/src/app/Components/useNavigationScreen';

export interface SelectLocationProps {
  componentId: string;
  data: LocationChooser;
}

const SHORTEST_TEXT = 2;
const MS_OF_QUIET = 200;

export function useSelectLocationViewController({componentId, data}: SelectLocationProps) {
  const [text, setText] = useState(data.initialText ?? '');
  const [suggestions, setSuggestions] = useState<PlaceSuggestion[]>([]);
  const [status, setStatus] = useState<'idle' | 'ready' | 'failed'>('idle');
  const [loadingId, setLoadingId] = useState<string>();
  const [answers] = useState(() => new AnswerGuard());

  const close = () => NavigationAdapter.pop(componentId);
  useNavigationScreen(
    componentId,
    {mainEvent: 'load', eventName: 'select_location_modal', pageName: 'Select Location View'},
    close,
    buttonId => buttonId === Screens.GENERAL.SELECT_LOCATION._BACK && close(),
  );

  const search = async () => {
    const isCurrent = answers.askAnew();
    try {
      const found = text.length < SHORTEST_TEXT ? [] : await places.suggest(text);
      if (!isCurrent()) return;
      setSuggestions(found);
      setStatus(text.length < SHORTEST_TEXT ? 'idle' : 'ready');
    } catch (error) {
      Log.log('No addresses were suggested', error);
      if (isCurrent()) setStatus('failed');
    }
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new text begins a new search
  useEffect(() => {
    const timer = setTimeout(search, MS_OF_QUIET);
    return () => clearTimeout(timer);
  }, [text]);

  const choose = async ({placeID}: PlaceSuggestion) => {
    setLoadingId(placeID);
    try {
      const {address} = await places.details(placeID);
      data.onAddressChosen(address);
      close();
    } catch (error) {
      Log.log('A place could not be looked up', error);
      setStatus('failed');
    }
    setLoadingId(undefined);
  };

  return {text, setText, suggestions, status, search, loadingId, choose};
}
