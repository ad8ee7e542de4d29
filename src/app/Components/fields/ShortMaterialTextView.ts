/*
 * Gives `BaseMaterialTextView` a second class name and leaves its behavior unchanged.
 */
import {BaseMaterialTextView} from '@/src/app/Components/fields/BaseMaterialTextView';

export class ShortMaterialTextView extends BaseMaterialTextView {}
