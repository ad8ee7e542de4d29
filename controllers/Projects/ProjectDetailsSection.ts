import type {PROJECT_DETAILS} from '@/constants/AppConstants/PROJECT_DETAILS';
import type {ValueOf} from '@/constants/ValueOf';

export interface DetailsTitle {
  text: string;
  /** Name of a drawing. */
  icon?: string;
  /** In place of the usual space above the row. */
  paddingTop?: number;
  /** At the right end of the title's line. */
  rightTitle?: string;
  rightTitlePrefix?: string;
  rightElement?: ProjectDetailsElement;
  rightTitleOnPress?(): void;
}

/** One field of a project's details. A reader and an editor tell its dates and its place each in their own way. */
export interface ProjectDetailsElement<Dates = unknown, Place = unknown> {
  id?: string;
  titleObj?: DetailsTitle;
  text?: string | null;
  isMandatory?: boolean;
  validation?: {errorText: string; validate(text: string): boolean};
  onPress?(text: string, componentId: string): void;
  /** The event that carries a new text, once a chooser has picked one. */
  textChangedFromTapEvent?: string;
  customField?: boolean;
  dateObj?: Dates;
  locationObj?: Place;
}

export interface ProjectDetailsItem<Dates = unknown, Place = unknown> {
  type: ValueOf<typeof PROJECT_DETAILS.TYPES>;
  element: ProjectDetailsElement<Dates, Place>;
}

export interface ProjectDetailsSection<Dates = unknown, Place = unknown> {
  type: ValueOf<typeof PROJECT_DETAILS.SECTION_TYPES>;
  data: ProjectDetailsItem<Dates, Place>[];
  title?: string;
  subtitle?: string;
}
