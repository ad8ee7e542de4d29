import {useState} from 'react';

/** A tab is mounted when it is first selected, and stays. */
export function useOpenedTabs(selected: number): number[] {
  const [opened, setOpened] = useState([selected]);
  if (!opened.includes(selected)) setOpened([...opened, selected]);
  return opened;
}
