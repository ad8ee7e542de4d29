import {BaseMaterialTextView} from '@/src/app/Components/fields/BaseMaterialTextView';

/** The form's field for one line. */
export class ShortMaterialTextView extends BaseMaterialTextView {}
