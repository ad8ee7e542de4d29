import {BaseMaterialTextView} from '@/src/app/Components/BaseMaterialTextView';

/** The form's field for one line. */
export class ShortMaterialTextView extends BaseMaterialTextView {}
