import {isEqual} from 'es-toolkit/predicate/isEqual';

export type PickerValue = string | number | boolean | object | null | undefined;

type Values = readonly PickerValue[];

/** The values of one wheel or of several, or a map in which each value leads to those of the next wheel. */
export type PickerData =
  Values | readonly Values[] | {readonly [value: string]: Values | {readonly [value: string]: Values}};

interface WheelValues {
  values: Values;
  /** The index of the selected value, or -1. */
  chosen: number;
}

const isList = (data: unknown): data is Values => Array.isArray(data);

const wheelAt = (values: Values, picked: PickerValue): WheelValues => ({
  values,
  chosen: values.findLastIndex(value => isEqual(value, picked)),
});

/** Returns the values of each wheel. If a wheel has no selected value, the wheels that depend on it are left out. */
export function wheelsOf(data: PickerData, picked: Values) {
  if (isList(data)) {
    const lists = isList(data[0]) ? (data as readonly Values[]) : [data];
    return lists.map((values, wheel) => wheelAt(values, picked[wheel]));
  }
  const wheels: WheelValues[] = [];
  for (let level: unknown = data; level; ) {
    const wheel = wheelAt(isList(level) ? level : Object.keys(level), picked[wheels.length]);
    wheels.push(wheel);
    const isLast = isList(level) || wheel.chosen < 0;
    level = isLast ? undefined : (level as Record<string, unknown>)[String(wheel.values[wheel.chosen])];
  }
  return wheels;
}

/** Returns the selected values after a wheel was turned. Wheels that depend on it start with their first value. */
export function turned(data: PickerData, picked: Values, wheel: number, place: number) {
  const values = [...picked];
  values[wheel] = wheelsOf(data, picked)[wheel].values[place];
  if (isList(data)) return values;
  for (let below = wheel + 1; below < wheelsOf(data, values).length; below++) {
    values[below] = wheelsOf(data, values)[below].values[0];
  }
  return values;
}
