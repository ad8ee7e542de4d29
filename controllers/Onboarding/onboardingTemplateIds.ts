/** Ids of templates in the public gallery, from which every company can copy. */
export const onboardingTemplateIds = {
  invoices: '6396060c49d9ab002fe2c877',
  contracts: '60eae1f7657fff00b7b2d63d',
};
