/*
 * Defines the values of the form for a new project and checks them. The check returns an entry
 * only for a field with an error, so an empty object means a valid form.
 */
import {TIMEZONES} from '@/constants/DomainConstants/TIMEZONES';
import {Timezones} from '@/constants/Timezones';
import {parseDate} from '@/core/date/parseDate';
import type {ProjectDates} from '@/src/app/Components/fields/DateTimeSection';
import type {FormErrors, FormState} from '@/src/app/Components/fields/useFormState';

export interface ProjectForm extends ProjectDates {
  projectName: string;
  projectType?: string;
  leadSource: string | null;
  timezone: (typeof TIMEZONES)[number];
}

export type ProjectFormState = FormState<ProjectForm>;

export const timezoneOf = (code?: string | null) => TIMEZONES.find(({value}) => value === code) ?? Timezones.PDT;

/**
 * False if a date is missing or both are equal, so equal days have to be let through before the
 * call.
 */
const isInOrder = (start?: Date, end?: Date) => !!start && !!end && start < end;

export function formValidation({projectName, projectType, startDate, endDate, startTime, endTime}: ProjectForm) {
  const errors: FormErrors<ProjectForm> = {};
  if (!projectName) errors.projectName = 'Required';
  if (!projectType) errors.projectType = 'Required';
  if (!startDate || !endDate) return errors;

  if (startDate !== endDate && !isInOrder(parseDate(startDate), parseDate(endDate))) {
    errors.endDate = "Can't precede start date";
  }
  const start = startTime ? parseDate(`${startDate} ${startTime}`) : undefined;
  // Full moments are compared: Tuesday 3:00pm to Wednesday 9:00am is fine. Without a start time
  // `start` is undefined, and any end time is an error.
  if (endTime && !isInOrder(start, parseDate(`${endDate} ${endTime}`))) {
    errors.endTime = 'Must be after start time';
  }
  return errors;
}
