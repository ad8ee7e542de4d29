/*
 * Holds the unsaved values of the automatic expiration form and derives the texts that the form
 * shows. The file is looked up once, its settings are copied into state, and the handlers then
 * change that copy, so nothing here sends a request. List pickers and the message sheet hand their
 * results back through callbacks that end in `change`. The caller has to call `onSending` when it
 * saves, or the message draft is deleted on leaving.
 */
import {useRef, useState} from 'react';
import {
  type AutoExpiration,
  type ExpirationUnit,
  expiryFrom,
  formatExpiry,
} from '@/controllers/SmartFiles/Expiration/expiration';
import {SmartFileConfigurationNavigator} from '@/controllers/SmartFiles/SmartFileConfigurationNavigator';
import {parseDate} from '@/core/date/parseDate';
import {formDrafts} from '@/core/formDrafts';
import {FlowController} from '@/model/controllers/FlowController';
import {dismissKeyboard} from '@/platform/keyboard';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {messageDraft} from './ExpirationMessageForm';

const UNITS: Record<ExpirationUnit, string> = {hours: 'hours', days: 'days', weeks: 'weeks', months: 'months'};
export const CONDITIONS = {after_sent: 'after file is sent', is_viewed: 'after file has been viewed'} as const;

/**
 * Accepts an empty field or a whole number from 1 up without leading zeros: "12" passes, but "0",
 * "05" and "1.5" do not.
 */
const isCount = (text: string) => /^([1-9]\d*)?$/.test(text);

function choose<Value extends string>(
  title: string,
  labels: Record<Value, string>,
  selected: Value,
  onChosen: (value: Value) => void,
) {
  dismissKeyboard();
  void SmartFileConfigurationNavigator.openListPickerActionSheet({
    title,
    options: (Object.keys(labels) as Value[]).map(value => ({value, label: labels[value]})),
    selected,
    // The options are built from the keys of `labels`, so the value that comes back is one of them
    // and the cast holds.
    onItemSelected: ({value}) => onChosen(value as Value),
  });
}

/**
 * Fills the gaps in a file's settings: a missing or zero count becomes 1, a missing unit becomes
 * weeks, and a condition other than `is_viewed` becomes `after_sent`.
 */
const startingFrom = ({unitCount, unitType, startExpireCondition, showInFlow, message}: AutoExpiration) => ({
  unitCount: unitCount || 1,
  unitType: unitType || 'weeks',
  startExpireCondition: startExpireCondition === 'is_viewed' ? startExpireCondition : ('after_sent' as const),
  showInFlow,
  message,
});

/** The form's values until they are saved. They start with the file's settings. */
export function useAutoExpiration(flowId: string) {
  const [flow] = useState(() => FlowController.getFlowWithId(flowId));
  const [values, setValues] = useState(() => startingFrom(flow?.configuration?.autoExpiration ?? {}));
  // Merges into the latest state, because a picker may answer after other values have changed.
  const change = (changes: Partial<typeof values>) => setValues(held => ({...held, ...changes}));

  // If the member leaves without saving, the draft of the message is deleted. Otherwise the message form would show it
  // next time as if it had been saved. If the request fails, the draft is kept.
  const isMessageUnsent = useRef(false);
  // The inner function runs on unmount and reads the ref at that time, so it sees the last value.
  useOnMount(() => () => isMessageUnsent.current && formDrafts.forget(messageDraft(flowId)));

  const {unitCount, unitType: unit, startExpireCondition: condition, showInFlow, message} = values;
  const count = unitCount ? String(unitCount) : '';
  const sentAt = flow?.reopenedAt ?? flow?.firstPublishedAt;
  // Counting from the first view has no known start, so the text stays at TBD, as it does for a
  // file that was never published.
  const start = condition === 'after_sent' && sentAt ? parseDate(sentAt) : undefined;
  const expiry = start ? `File expires on ${formatExpiry(expiryFrom(start, unitCount, unit))}` : 'Expires on: TBD';

  return {
    values,
    count,
    unit,
    condition,
    isShown: !!showInFlow,
    description: count ? expiry : '',
    // An empty field gives `Number('')`, which is 0. Then `count` is empty again and the
    // description disappears.
    onChangeCount: (text: string) => isCount(text) && change({unitCount: Number(text)}),
    onPressUnit: () => choose(`Expire file ${count}...`, UNITS, unit, unitType => change({unitType})),
    onPressCondition: () =>
      choose(`Expire file ${count} ${unit}...`, CONDITIONS, condition, startExpireCondition =>
        change({startExpireCondition}),
      ),
    onPressShown() {
      dismissKeyboard();
      change({showInFlow: !showInFlow});
    },
    onPressMessage() {
      dismissKeyboard();
      void SmartFileConfigurationNavigator.openExpirationMessageSmartFileActionSheet({
        flowId,
        currentExpirationMessage: message,
        updateExpirationMessage(text) {
          isMessageUnsent.current = true;
          change({message: text});
        },
      });
    },
    onSending() {
      isMessageUnsent.current = false;
    },
  };
}
