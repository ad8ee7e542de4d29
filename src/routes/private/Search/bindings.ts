import {notReady} from '@/src/routes/Binding';

export const searchBindings = {
  SearchAll: {load: notReady},
  SearchContact: {load: notReady},
  SmartFieldPicker: {load: notReady},
} as const;
