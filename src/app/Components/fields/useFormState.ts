import {useRef, useState} from 'react';
import {formDrafts} from '@/core/formDrafts';
import {isSame} from '@/model/entities/base/isSame';

export type FormErrors<Values> = Partial<Record<keyof Values, string>>;

interface FormOptions<Values> {
  initialValues: Values;
  /** Every rule at every change; a field without a message is right. */
  validate?(values: Values): FormErrors<Values>;
  /** Under this name the entries outlive the app's process, for a form that starts with the same values. */
  draft?: string;
}

/** The entries of a form. `submit` passes them on when they are right; until its first press no field counts as touched. */
export function useFormState<Values extends object>({initialValues, validate, draft}: FormOptions<Values>) {
  const [start] = useState(initialValues);
  const [values, setValues] = useState<Values>(() => (draft ? formDrafts.entriesOf(draft, start) : start));
  const [isTouched, setTouched] = useState(false);
  // Two changes in one step, such as a date and its time, must not undo each other.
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
    /** Whether there was nothing to correct. */
    submit(onSubmit: (values: Values) => unknown) {
      setTouched(true);
      const isRight = !Object.values(validate?.(latest.current) ?? {}).some(Boolean);
      if (isRight) onSubmit(latest.current);
      return isRight;
    },
  };
}

export type FormState<Values extends object> = ReturnType<typeof useFormState<Values>>;
