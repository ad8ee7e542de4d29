/** Of the gallery, which every business may import. */
export const onboardingTemplateIds = {
  invoices: '6396060c49d9ab002fe2c877',
  contracts: '60eae1f7657fff00b7b2d63d',
};
