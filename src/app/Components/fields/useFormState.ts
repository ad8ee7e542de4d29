import {useRef, useState} from 'react';
import {formDrafts} from '@/core/formDrafts';
import {isSame} from '@/model/entities/base/isSame';

export type FormErrors<Values> = Partial<Record<keyof Values, string>>;

interface FormOptions<Values> {
  initialValues: Values;
  /** A field without a message is valid. */
  validate?(values: Values): FormErrors<Values>;
  /** The values are saved on the device under this name, and a form with the same initial values gets them back. */
  draft?: string;
}

/** The values of a form. `submit` passes them on if they are valid. `isTouched` is false until `submit` is called. */
export function useFormState<Values extends object>({initialValues, validate, draft}: FormOptions<Values>) {
  const [start] = useState(initialValues);
  const [values, setValues] = useState<Values>(() => (draft ? formDrafts.entriesOf(draft, start) : start));
  const [isTouched, setTouched] = useState(false);
  // If two fields change before the next render, such as a date and its time, the second change must not undo the
  // first.
  const latest = useRef(values);

  const setFieldValue = <Name extends keyof Values>(name: Name, value: Values[Name]) => {
    latest.current = {...latest.current, [name]: value};
    setValues(latest.current);
    if (draft) formDrafts.keepEntries(draft, start, latest.current);
  };

  return {
    values,
    errors: validate?.(values) ?? ({} as FormErrors<Values>),
    isTouched,
    isChanged: !isSame(values, start),
    setFieldValue,
    handleChange:
      <Name extends keyof Values>(name: Name) =>
      (value: Values[Name]) =>
        setFieldValue(name, value),
    forgetDraft: () => draft && formDrafts.forget(draft),
    /** Returns whether all values are valid. */
    submit(onSubmit: (values: Values) => unknown) {
      setTouched(true);
      const isRight = !Object.values(validate?.(latest.current) ?? {}).some(Boolean);
      if (isRight) onSubmit(latest.current);
      return isRight;
    },
  };
}

export type FormState<Values extends object> = ReturnType<typeof useFormState<Values>>;
