/*
 * Shows the date and the location of a project as two blocks that open a calendar and a map.
 * Either block is left out if the element has no data for it. Both taps go through trackTap first,
 * and then hand over to the controller that opens the other app.
 */
import {StyleSheet} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {QN_TBD_DATE} from '@/constants/AppConstants/QN_TBD_DATE';
import {DeepLinkingController} from '@/controllers/App/DeepLinkingController';
import {openACalendar} from '@/controllers/Calendar/openACalendar';
import type {ProjectDetailsElement} from '@/controllers/Projects/ProjectDetailsSection';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {BaseWrappedComponentView} from '@/src/app/Components/domain/BaseWrappedComponentView';
import {BaseElementView} from './BaseElementView';
import {projectDateLines} from './projectDateLines';
import {SectionListItemView} from './SectionListItemView';

const page = ANALYTICS_PAGES.EVENT_DETAILS;
/**
 * The page is spread in last, so it wins over a page in the given properties.
 */
const trackTap = (action: string, properties: object) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, {...properties, page});

export function DatesAndLocationsView({element: {titleObj, dateObj, locationObj}}: {element: ProjectDetailsElement}) {
  const openDate = () => {
    trackTap('view_in_calendar_app', {from: 'date_view'});
    // Falls back to the end if there is no start date. A project that only ends on 5 May opens the
    // calendar on 5 May, and one without dates passes undefined.
    void openACalendar({eventDate: dateObj?.start?.date ?? dateObj?.end?.date});
  };
  // Gets the same text that the block displays, so the map searches for what the member sees.
  const openLocation = (place: string) => {
    trackTap('view_in_maps_app', {});
    // The location can hold the placeholder for a value that is still to be decided. A map can't
    // find that, so the tap is tracked and logged but opens nothing.
    if (place === QN_TBD_DATE) return Log.log("We don't have a valid location - skipping open in maps...");
    void DeepLinkingController.openLocationInMap(place);
  };

  return (
    <SectionListItemView titleObj={titleObj}>
      <BaseWrappedComponentView style={styles.panel}>
        {dateObj ? (
          <BaseElementView
            title={dateObj.title}
            lines={projectDateLines(dateObj)}
            icon="calendar"
            hint="Opens a calendar"
            onPress={openDate}
          />
        ) : null}
        {locationObj ? (
          <BaseElementView
            title={locationObj.title}
            lines={[locationObj.text]}
            icon="pin"
            hint="Opens a map"
            onPress={() => openLocation(locationObj.text)}
          />
        ) : null}
      </BaseWrappedComponentView>
    </SectionListItemView>
  );
}

const styles = StyleSheet.create({panel: {marginTop: 10, gap: 20}});
