import {entityWith} from './base/entityWith';
import {always, whenNotNull} from './base/fields';

/** A public form of the business, or a gift card, through which clients get in touch. */
export class NonRealmContactForm extends entityWith({
  id: always<string>(),
  title: whenNotNull<string>(),
  lastPublishTimestamp: whenNotNull<string>(),
  dataModel: whenNotNull<unknown>(),
  websiteViewsCount: whenNotNull<number>(),
  contactFormFlowType: whenNotNull<'default' | 'gift_card'>(),
  createdAt: whenNotNull<string>(),
}) {}
