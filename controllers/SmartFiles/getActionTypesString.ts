import {ActionTypes} from '@/constants/ActionTypes';

const LABELS: Record<string, string | undefined> = {
  invoice_container_block: ActionTypes.INVOICE,
  charge_container_block: ActionTypes.PAYMENT,
  contract_block: ActionTypes.CONTRACT,
  service_selection_block: ActionTypes.SERVICE,
  schedule_container_block: ActionTypes.SCHEDULE,
};

const MAX_LABELS = 2;

/** What clients can do in a file, a template or a form: "Invoice, Contract +1 actions". */
export function getActionTypesString(kinds?: readonly string[] | null) {
  const labels = (kinds ?? []).flatMap(kind => LABELS[kind] ?? []);
  const others = labels.length - MAX_LABELS;
  return labels.slice(0, MAX_LABELS).join(', ') + (others > 0 ? ` +${others} actions` : '');
}
