import {entityWith} from './base/entityWith';
import {always, derived} from './base/fields';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';

type Answer = string | null;

/** It has no id, because only its project contains it. */
export class NonRealmContactFormField extends entityWith({
  key: always<string>({from: 'dataKey'}),
  question: derived<string>(),
  value: derived<Answer>(),
  multiValue: derived<{value: string}[]>(),
}) {
  protected derive(raw: RawRecord) {
    this.question = readRaw<string>(raw, 'text') || this.key;

    const answer = raw.value;
    if (Array.isArray(answer)) this.multiValue = answer.map(value => ({value}));
    else this.value = answer as Answer;
  }

  getValue(asText: true): Answer | undefined;
  getValue(asText?: boolean): Answer | {value: string}[] | undefined;
  getValue(asText?: boolean) {
    if (!this.multiValue?.length) return this.value;
    return asText ? this.multiValue.map(({value}) => value).join(', ') : this.multiValue;
  }
}
