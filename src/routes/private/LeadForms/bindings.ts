export const leadFormsBindings = {
  LeadForms: {
    load: () => import('./LeadForms/LeadFormsScreen').then(module => module.LeadFormsScreen),
    hasGestureRoot: true,
  },
  LeadFormsActionSheet: {
    load: () => import('./LeadFormsActionSheet/LeadFormsActionSheet').then(module => module.LeadFormsActionSheet),
    hasGestureRoot: true,
  },
  LeadFormsAutomationsListActionSheet: {
    load: () =>
      import('./LeadFormsAutomationsListActionSheet/LeadFormsAutomationsListActionSheet').then(
        module => module.LeadFormsAutomationsListActionSheet,
      ),
    hasGestureRoot: true,
  },
  DeactivateLeadFormsActionSheet: {
    load: () =>
      import('./DeactivateLeadFormsActionSheet/DeactivateLeadFormsActionSheet').then(
        module => module.DeactivateLeadFormsActionSheet,
      ),
    hasGestureRoot: true,
  },
} as const;
