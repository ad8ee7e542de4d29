/*
 * Turns a project's fields into an ordered list of sections for display or editing.
 * `getProjectDetailsSectionObj` is the entry point: it builds the public items, the private
 * section and, if there are any, the scheduled sessions. Along the way it calls hooks that
 * subclasses override to add items, fill in dates and places or choose element types. Most hooks
 * do nothing or return undefined by default, and an undefined item is left out.
 */
import {PROJECT_DETAILS} from '@/constants/AppConstants/PROJECT_DETAILS';
import {QN_TBD_DATE} from '@/constants/AppConstants/QN_TBD_DATE';
import {printDate} from '@/core/date/printDate';
import {readDate} from '@/core/date/readDate';
import type {ScheduledSession} from '@/model/entities/eventFields';
import type {NonRealmCustomProjectField} from '@/model/entities/NonRealmCustomProjectField';
import type {NonRealmEvent} from '@/model/entities/NonRealmEvent';
import type {
  DetailsTitle,
  ProjectDetailsElement,
  ProjectDetailsItem,
  ProjectDetailsSection,
} from './ProjectDetailsSection';

const {TYPES, SECTION_TYPES} = PROJECT_DETAILS;

/** A project's details, or a copy of their fields. */
export type DetailsEvent = Partial<NonRealmEvent> & {showCustomFieldsOnEdit?: boolean};

/** Lays out a project's details in sections. Those who read them and those who edit them fill in the fields. */
export abstract class BaseProjectBuilderController<Dates, Place, Model = undefined> {
  /** Whether the project's type follows its name or comes before it. */
  abstract _getProjectTypeCallbackName(): 'push' | 'unshift';
  /**
   * Used for the project type and the lead source.
   */
  abstract _getTappableElementType(): ProjectDetailsItem['type'];

  /**
   * This hook and the next three return nothing: an override has to change the array or element it
   * receives.
   */
  _addHeader(_sections: ProjectDetailsSection<Dates, Place>[], _event: DetailsEvent) {}
  _addFieldsToProjectTypeElement(_event: DetailsEvent, _element: ProjectDetailsElement) {}
  _addFieldsToCustomFields(_element: ProjectDetailsElement, _field: NonRealmCustomProjectField) {}
  _addMoreFields(_items: ProjectDetailsItem<Dates, Place>[], _event: DetailsEvent) {}
  _isAlwaysShowCustomFields() {
    return false;
  }
  _getDatesAndLocationsTitleObj(_event: DetailsEvent): DetailsTitle {
    return this._getInnerDatesAndLocationsTitleObj();
  }
  /**
   * The only hook that receives `model`, which is otherwise just passed through.
   */
  _getDateObj(_event: DetailsEvent, _model: Model): Dates | undefined {
    return undefined;
  }
  _getLocationObj(_event: DetailsEvent): Place | undefined {
    return undefined;
  }
  _getAbout(_event: DetailsEvent): ProjectDetailsItem<Dates, Place> | undefined {
    return undefined;
  }
  _getLeadSource(_event: DetailsEvent): ProjectDetailsItem<Dates, Place> | undefined {
    return undefined;
  }
  _getProjectName(event: DetailsEvent): ProjectDetailsItem<Dates, Place> {
    return this._innerGetProjectName(event);
  }

  /**
   * Header sections come first because `_addHeader` runs while the list is still empty. The
   * private section is present even without a lead source, then with empty `data`.
   */
  getProjectDetailsSectionObj(event: DetailsEvent, model: Model): ProjectDetailsSection<Dates, Place>[] {
    const sections: ProjectDetailsSection<Dates, Place>[] = [];
    this._addHeader(sections, event);
    const leadSource = this._getLeadSource(event);
    sections.push(
      {type: SECTION_TYPES._PUBLIC, data: this._getPublicItems(event, model)},
      {
        type: SECTION_TYPES._PRIVATE,
        title: 'PRIVATE DETAILS',
        subtitle: 'The following information is only visible to you and team members.',
        data: leadSource ? [leadSource] : [],
      },
    );
    if (event.scheduledSessions?.length) {
      // The index is fixed, so the place depends on the header. Without one, the sessions follow
      // the private section; with one header section, they stand between the public and the
      // private one.
      sections.splice(2, 0, {
        type: SECTION_TYPES._SCHEDULED_SESSIONS,
        title: 'SCHEDULED SESSIONS',
        data: event.scheduledSessions.map(this._getScheduledSession),
      });
    }
    return sections;
  }

  /**
   * The order is name and type, dates and locations, additional fields, custom fields, about.
   */
  private _getPublicItems(event: DetailsEvent, model: Model) {
    const items = [this._getProjectName(event)];
    // Calls the array method that the subclass has named: 'push' gives name, type and 'unshift'
    // gives type, name.
    items[this._getProjectTypeCallbackName()](this._getProjectType(event));
    const datesAndLocations = this._getDatesAndLocations(event, model);
    if (datesAndLocations) items.push(datesAndLocations);
    this._addMoreFields(items, event);
    items.push(...this._getCustomProjectFields(event));
    const about = this._getAbout(event);
    return about ? [...items, about] : items;
  }

  _innerGetProjectName({name}: DetailsEvent): ProjectDetailsItem<Dates, Place> {
    return {
      type: TYPES._SHORT_TEXT,
      element: {titleObj: {text: 'Project name'}, isMandatory: true, text: name || ''},
    };
  }

  _getProjectType(event: DetailsEvent): ProjectDetailsItem<Dates, Place> {
    const element: ProjectDetailsElement<Dates, Place> = {
      id: 'event_type',
      titleObj: {text: 'Project type'},
      isMandatory: true,
      text: event.eventType || QN_TBD_DATE,
    };
    // Runs after the defaults are set, so an override can replace them as well as add to them.
    this._addFieldsToProjectTypeElement(event, element);
    return {type: this._getTappableElementType(), element};
  }

  /**
   * Returns undefined if there is neither a date nor a place, so no empty item appears. One of
   * them is enough.
   */
  _getDatesAndLocations(event: DetailsEvent, model: Model): ProjectDetailsItem<Dates, Place> | undefined {
    const dateObj = this._getDateObj(event, model);
    const locationObj = this._getLocationObj(event);
    if (!dateObj && !locationObj) return undefined;
    return {
      type: TYPES._DATES_AND_LOCATIONS,
      element: {titleObj: this._getDatesAndLocationsTitleObj(event), dateObj, locationObj},
    };
  }

  _getInnerDatesAndLocationsTitleObj(): DetailsTitle {
    return {text: 'Dates & locations', icon: 'calendar'};
  }

  _getInnerLocationObj() {
    return {titleObj: {text: 'Project location'}};
  }

  /**
   * Fields without a value are left out unless the subclass or the event asks for all. With the
   * values 'Red' and '', one item is shown by default and two with `showCustomFieldsOnEdit`.
   */
  _getCustomProjectFields(event: DetailsEvent): ProjectDetailsItem<Dates, Place>[] {
    const showsAll = this._isAlwaysShowCustomFields() || event.showCustomFieldsOnEdit;
    const fields = event.customProjectFields ?? [];
    return fields
      .filter(({value}) => showsAll || value)
      .map(field => {
        const element = {titleObj: {text: (field.name ?? '').toUpperCase()}, text: field.value || ''};
        // Changes `element` in place, so it must run before the item is returned.
        this._addFieldsToCustomFields(element, field);
        return {type: TYPES._SHORT_TEXT, element};
      });
  }

  /**
   * Being an instance field, it would hide a method of the same name in a subclass. The end shows
   * only its time, even if it falls on another day. A time that can't be read is left blank, but
   * the dash stays.
   */
  _getScheduledSession = ({title, dateTimeStart, dateTimeEnd}: ScheduledSession): ProjectDetailsItem<Dates, Place> => {
    const print = (time: string, pattern: string) => {
      const date = readDate(time);
      return date ? printDate(date, pattern) : '';
    };
    const text = `${print(dateTimeStart, 'MMM Do, YYYY h:mmA')} - ${print(dateTimeEnd, 'h:mmA')}`;
    return {type: TYPES._SHORT_TEXT, element: {titleObj: {text: title || ''}, text}};
  };

  /**
   * The default `_getLeadSource` doesn't use this item; an override can return it to fill the
   * private section. Unlike the other texts, `text` has no fallback and may be undefined.
   */
  _innerGetLeadSource({leadSource}: DetailsEvent): ProjectDetailsItem<Dates, Place> {
    return {
      type: this._getTappableElementType(),
      element: {
        id: 'lead_source',
        titleObj: {text: 'Lead source', paddingTop: 20},
        isMandatory: false,
        text: leadSource,
      },
    };
  }
}
