import {notReady} from '@/src/routes/Binding';

export const leadFormsBindings = {
  LeadForms: {load: notReady, hasGestureRoot: true},
  LeadFormsActionSheet: {load: notReady, hasGestureRoot: true},
  LeadFormsAutomationsListActionSheet: {
    load: () =>
      import('./LeadFormsAutomationsListActionSheet/LeadFormsAutomationsListActionSheet').then(
        module => module.LeadFormsAutomationsListActionSheet,
      ),
    hasGestureRoot: true,
  },
  DeactivateLeadFormsActionSheet: {load: notReady, hasGestureRoot: true},
} as const;
