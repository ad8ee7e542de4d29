/*
 * Calls `benchEntities` once on loading and logs the result.
 */
import {benchEntities} from './entities.bench';
console.log(benchEntities());
