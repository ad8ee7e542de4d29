/*
 * Finds a stage by server name, underscores included, such as '_CLOSED_'.
 */
import {mapEnumToObject} from './mapEnumToObject';
import {PIPELINE_STAGES} from './PIPELINE_STAGES';

export const PIPELINE_STAGES_NAMES_MAP = mapEnumToObject(PIPELINE_STAGES, 'name');
