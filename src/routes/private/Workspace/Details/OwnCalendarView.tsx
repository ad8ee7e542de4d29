/*
 * Puts the availability check for a project's event into a titled section of the details page. It
 * only passes values on; CalendarView does the checking.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet} from 'react-native';
import type {ProjectDetailsElement} from '@/controllers/Projects/ProjectDetailsSection';
import type {NonRealmEvent} from '@/model/entities/NonRealmEvent';
import {BaseWrappedComponentView} from '@/src/app/Components/domain/BaseWrappedComponentView';
import {CalendarView} from './CalendarView';
import {SectionListItemView} from './SectionListItemView';

interface OwnCalendarViewProps {
  componentId: string;
  element: ProjectDetailsElement;
  event: NonRealmEvent;
}

/**
 * The dates are read here, inside the observer, because CalendarView isn't one. A changed date
 * therefore renders this view again and reaches CalendarView as a new prop.
 */
export const OwnCalendarView = observer(function OwnCalendarView({componentId, element, event}: OwnCalendarViewProps) {
  return (
    <SectionListItemView titleObj={element.titleObj}>
      <BaseWrappedComponentView style={styles.panel}>
        <CalendarView
          componentId={componentId}
          eventId={event.id}
          eventDate={event.date}
          eventEndDate={event.endDate}
        />
      </BaseWrappedComponentView>
    </SectionListItemView>
  );
});

const styles = StyleSheet.create({panel: {marginTop: 10, paddingVertical: 14}});
