/*
 * Holds the state of the location screen and reports the result to whoever opened it. A suggestion
 * arrives in the callback of `usePlaceSearch`. An address is reported directly, while a city
 * passes through `choose`, which either reports it and closes the screen or, with `isConfirmed`,
 * keeps it until `confirm`.
 */
import {useState} from 'react';
import {Screens} from '@/constants/Screens';
import {type ChosenLocation, chosenLocation} from '@/controllers/Projects/chosenLocation';
import type {LocationChooser} from '@/controllers/Projects/LocationViewController';
import {useLargeSearchField} from '@/src/app/Components/fields/places/useLargeSearchField';
import {usePlaceSearch} from '@/src/app/Components/fields/places/usePlaceSearch';
import {useCloseScreen} from '@/src/app/Components/screens/useCloseScreen';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';

export interface SelectLocationProps {
  componentId: string;
  data: LocationChooser;
}

const {_BACK, _CLOSE} = Screens.GENERAL.SELECT_LOCATION;

export function useSelectLocationViewController({componentId, data}: SelectLocationProps) {
  const {onAddressChosen, onLocationChosen, isConfirmed, initialText} = data;
  const [chosen, setChosen] = useState<ChosenLocation>();
  const {close} = useCloseScreen(componentId);
  const {field, isSearching, endSearch} = useLargeSearchField();

  useNavigationScreen(
    componentId,
    {mainEvent: 'load', eventName: 'select_location_modal', pageName: 'Select Location View'},
    close,
    buttonId => (buttonId === _BACK || buttonId === _CLOSE) && close?.(),
  );

  // The text must become exactly `location.name`, because `confirmed` compares the two. After
  // choosing "Paris" the choice counts, but editing the text to "Pari" drops it.
  const choose = (location: ChosenLocation) => {
    setChosen(location);
    places.setText(location.name);
    if (isConfirmed) return endSearch();
    onLocationChosen?.(location, componentId);
    close?.();
  };

  // `onAddressChosen` decides both the kind of search and the route. If `chosenLocation` gives
  // nothing for a city, the tap has no effect.
  const places = usePlaceSearch(onAddressChosen ? 'address' : 'city', initialText, place => {
    const location = chosenLocation(place);
    if (!onAddressChosen) return location && choose(location);
    onAddressChosen(place.address);
    close?.();
  });

  /** The chosen place no longer counts when the member changes the text. */
  const confirmed = chosen?.name === places.text ? chosen : undefined;
  // Does nothing without a confirmed choice. This path does not call `close` itself; the callback
  // gets `componentId`.
  const confirm = () => confirmed && onLocationChosen?.(confirmed, componentId);

  return {field, isSearching, places, choose, canConfirm: !!confirmed, confirm};
}
