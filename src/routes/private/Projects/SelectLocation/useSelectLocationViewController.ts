import {useEffect, useState} from 'react';
import {Screens} from '@/constants/Screens';
import {type ChosenLocation, chosenLocation} from '@/controllers/Projects/chosenLocation';
import type {LocationChooser} from '@/controllers/Projects/LocationViewController';
import {AnswerGuard} from '@/core/AnswerGuard';
import {Log} from '@/core/Log';
import {type PlaceSuggestion, places} from '@/platform/services/places';
import {useNavigationScreen} from '@/src/app/Components/useNavigationScreen';
import {useWayBack} from '@/src/app/Components/useWayBack';

export interface SelectLocationProps {
  componentId: string;
  data: LocationChooser;
}

const {_BACK, _CLOSE} = Screens.GENERAL.SELECT_LOCATION;
const SHORTEST_TEXT = 2;
const MS_OF_QUIET = 200;

export function useSelectLocationViewController({componentId, data}: SelectLocationProps) {
  const [text, setText] = useState(data.initialText ?? '');
  const [suggestions, setSuggestions] = useState<PlaceSuggestion[]>([]);
  const [status, setStatus] = useState<'idle' | 'ready' | 'failed'>('idle');
  const [loadingId, setLoadingId] = useState<string>();
  const [answers] = useState(() => new AnswerGuard());

  const [chosen, setChosen] = useState<ChosenLocation>();
  const {close = () => {}} = useWayBack(componentId);
  useNavigationScreen(
    componentId,
    {mainEvent: 'load', eventName: 'select_location_modal', pageName: 'Select Location View'},
    close,
    buttonId => (buttonId === _BACK || buttonId === _CLOSE) && close(),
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

  const choose = (location: ChosenLocation) => {
    if (data.isConfirmed) {
      setChosen(location);
      setText(location.name);
      return;
    }
    data.onLocationChosen?.(location, componentId);
    close();
  };

  const lookUp = async ({placeID}: PlaceSuggestion) => {
    const isCurrent = answers.ask();
    setLoadingId(placeID);
    try {
      const place = await places.details(placeID);
      if (!isCurrent()) return;
      if (data.onAddressChosen) {
        data.onAddressChosen(place.address);
        close();
      } else {
        const location = chosenLocation(place);
        if (location) choose(location);
      }
    } catch (error) {
      Log.log('A place could not be looked up', error);
      if (isCurrent()) setStatus('failed');
    }
    setLoadingId(undefined);
  };

  /** Typing on takes a choice back. */
  const confirmed = chosen?.name === text ? chosen : undefined;
  const confirm = () => confirmed && data.onLocationChosen?.(confirmed, componentId);

  return {text, setText, suggestions, status, search, loadingId, lookUp, choose, canConfirm: !!confirmed, confirm};
}
