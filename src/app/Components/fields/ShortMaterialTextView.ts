import {BaseMaterialTextView} from '@/src/app/Components/fields/BaseMaterialTextView';

/** A form field for one line of text. */
export class ShortMaterialTextView extends BaseMaterialTextView {}
