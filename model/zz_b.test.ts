/*
 * Calls `benchEntities` three times and logs each result as JSON.
 */
import {test} from 'vitest';
import {benchEntities} from './entities.bench';
test('b', () => { for (let i=0;i<3;i++) console.log(JSON.stringify(benchEntities())); }, 60000);
