/*
 * Checks which source wins when the profile, the company and the member's location overlap.
 */
import {expect, test} from 'vitest';
import {companyAndPlace, companyTypeOf, workOf} from './memberFacts';

const company = {companyName: 'Wild Stem', companyTypeName: 'Florist', coverImages: [{url: 'https://quill.example/a'}]};
const location = {city: 'Ojai', state: 'CA'};
const profile = {id: 'a', companyName: 'Stem & Sons', vendorType: 'photographer', cityState: 'Napa, CA'};

// In the second row the location replaces "Napa, CA", but the profile's company name stays. In the
// third, the profile has only an id, so the company supplies both facts.
test.each([
  [{network: profile}, 'Stem & Sons · Napa, CA', 'Photographer'],
  [{network: profile, company, location}, 'Stem & Sons · Ojai, CA', 'Photographer'],
  [{network: {id: 'a'}, company}, 'Wild Stem', 'Florist'],
  [{company, location}, 'Wild Stem · Ojai, CA', 'Florist'],
])('%j: fields that are missing in the profile come from the member and the company', (facts, business, type) => {
  const member = {id: 'a', ...facts};
  expect(companyAndPlace(member)).toBe(business);
  expect(companyTypeOf(member)).toBe(type);
  // No profile here has projects, so an image can only come from the company's cover images.
  expect(!!workOf(member)).toBe('company' in facts);
});
