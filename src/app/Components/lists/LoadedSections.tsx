import {type Section, SectionedList, type SectionedListProps} from './SectionedList';
import {type ListFrame, useListFrame} from './useListFrame';

/** `LoadedList` for rows in groups, each below a header. */
export const LoadedSections = <Row, Group extends Section<Row>>(props: ListFrame & SectionedListProps<Row, Group>) => (
  <SectionedList<Row, Group> {...useListFrame(props)} />
);
