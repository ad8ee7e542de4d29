import {PROJECT_DETAILS} from '@/constants/AppConstants/PROJECT_DETAILS';
import {TIMEZONES} from '@/constants/DomainConstants/TIMEZONES';
import {printDate} from '@/core/date/printDate';
import {BaseProjectBuilderController, type DetailsEvent} from './BaseProjectBuilderController';
import type {DetailsTitle, ProjectDetailsItem, ProjectDetailsSection} from './ProjectDetailsSection';

const {TYPES, SECTION_TYPES} = PROJECT_DETAILS;

export interface ProjectMoment {
  date: Date;
  /** As the server tells it. */
  time?: string;
}

export interface ProjectDates {
  title: string;
  /** At least one of the two. */
  start?: ProjectMoment;
  end?: ProjectMoment;
}

export interface ProjectPlace {
  titleObj: DetailsTitle;
  text: string;
}

export type ViewItem = ProjectDetailsItem<ProjectDates, ProjectPlace>;
export type ViewSection = ProjectDetailsSection<ProjectDates, ProjectPlace>;

/** Lays out a project's details for reading: only what is known has a row. */
export class ProjectViewBuilderController extends BaseProjectBuilderController<ProjectDates, ProjectPlace> {
  static readonly instance = new ProjectViewBuilderController();

  getProjectDetailsSectionObj(event: DetailsEvent) {
    const sections = super.getProjectDetailsSectionObj(event, undefined);
    // What another business keeps to itself does not concern its guests.
    if (event.isInViewMode) return sections.filter(({type}) => type !== SECTION_TYPES._PRIVATE);
    const notes: ViewSection = {
      type: SECTION_TYPES._PRIVATE_2,
      title: 'PRIVATE DETAILS',
      subtitle: 'Only visible to you & team members.',
      data: [],
    };
    return [...sections, notes];
  }

  _addHeader(sections: ViewSection[]) {
    sections.push({type: SECTION_TYPES._HEADER, data: [{type: TYPES._HEADER, element: {}}]});
  }

  _getProjectTypeCallbackName() {
    return 'unshift' as const;
  }

  _getTappableElementType() {
    return TYPES._SHORT_TEXT;
  }

  _getDatesAndLocationsTitleObj({timezone}: DetailsEvent) {
    const zone = TIMEZONES.find(({value}) => value === timezone)?.displayName ?? timezone;
    return {...this._getInnerDatesAndLocationsTitleObj(), ...(zone && {rightTitle: zone})};
  }

  _getDateObj({date, endDate, eventStartTime, eventEndTime}: DetailsEvent): ProjectDates | undefined {
    if (!date && !endDate) return undefined;
    return {
      title: 'Project date',
      ...(date && {start: {date, time: eventStartTime || undefined}}),
      ...(endDate && {end: {date: endDate, time: eventEndTime || undefined}}),
    };
  }

  _getLocationObj({location}: DetailsEvent) {
    return location ? {...this._getInnerLocationObj(), text: location} : undefined;
  }

  _addMoreFields(items: ViewItem[], {date}: DetailsEvent) {
    if (!date) return;
    const text = `YOUR SCHEDULE FOR ${printDate(date, 'MMM D')}`.toUpperCase();
    items.push({type: TYPES._OWN_CALENDAR, element: {titleObj: {text, icon: 'clock'}}});
  }

  _getAbout({about}: DetailsEvent): ViewItem | undefined {
    if (!about) return undefined;
    return {type: TYPES._LONG_TEXT, element: {titleObj: {text: 'About', icon: 'about'}, text: about}};
  }

  _getLeadSource(event: DetailsEvent) {
    return event.leadSource ? this._innerGetLeadSource(event) : undefined;
  }
}
