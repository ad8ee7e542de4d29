/*
 * Describes the project details as a list of sections with typed items, which
 * `ProjectViewBuilderController` fills.
 */
import type {PROJECT_DETAILS} from '@/constants/AppConstants/PROJECT_DETAILS';
import type {ValueOf} from '@/constants/ValueOf';

export interface DetailsTitle {
  text: string;
  icon?: string;
  /**
   * Text beside the title, such as the time zone in the row of dates.
   */
  rightTitle?: string;
}

export interface ProjectMoment {
  date: Date;
  /** The time in the server's format. */
  time?: string;
}

/** At least one of `start` and `end` is set. */
export interface ProjectDates {
  title: string;
  start?: ProjectMoment;
  end?: ProjectMoment;
}

/**
 * Every field is optional: an item sets those that its `type` needs, and the header sets none.
 */
export interface ProjectDetailsElement {
  titleObj?: DetailsTitle;
  text?: string | null;
  dateObj?: ProjectDates;
  locationObj?: {title: string; text: string};
}

export interface ProjectDetailsItem {
  type: ValueOf<typeof PROJECT_DETAILS.TYPES>;
  element: ProjectDetailsElement;
}

export interface ProjectDetailsSection {
  type: ValueOf<typeof PROJECT_DETAILS.SECTION_TYPES>;
  data: ProjectDetailsItem[];
  title?: string;
  subtitle?: string;
}
