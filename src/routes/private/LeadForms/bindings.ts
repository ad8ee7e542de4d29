/**
 * Ties the route names of the lead forms to loaders. A screen's module is imported when its loader
 * is called, and the promise gives the component itself rather than the module. The names stay
 * literal types through "as const".
 */
export const leadFormsBindings = {
  LeadForms: {
    load: () => import('./LeadForms/LeadFormsScreen').then(module => module.LeadFormsScreen),
  },
  LeadFormsActionSheet: {
    load: () => import('./LeadFormsActionSheet/LeadFormsActionSheet').then(module => module.LeadFormsActionSheet),
  },
  LeadFormsAutomationsListActionSheet: {
    load: () =>
      import('./LeadFormsAutomationsListActionSheet/LeadFormsAutomationsListActionSheet').then(
        module => module.LeadFormsAutomationsListActionSheet,
      ),
  },
  DeactivateLeadFormsActionSheet: {
    load: () =>
      import('./DeactivateLeadFormsActionSheet/DeactivateLeadFormsActionSheet').then(
        module => module.DeactivateLeadFormsActionSheet,
      ),
  },
} as const;
