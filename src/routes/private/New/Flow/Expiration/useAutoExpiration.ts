import {useState} from 'react';
import {
  type AutoExpiration,
  type ExpirationUnit,
  expiryFrom,
  printExpiry,
} from '@/controllers/SmartFiles/Expiration/expiration';
import {SmartFileConfigurationNavigator} from '@/controllers/SmartFiles/SmartFileConfigurationNavigator';
import {readDate} from '@/core/date/readDate';
import {FlowController} from '@/model/controllers/FlowController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {dismissKeyboard} from '@/platform/keyboard';

const UNITS: ExpirationUnit[] = ['hours', 'days', 'weeks', 'months'];
export const CONDITIONS = {after_sent: 'after file is sent', is_viewed: 'after file has been viewed'} as const;
type Condition = keyof typeof CONDITIONS;

const isCount = (text: string) => /^([1-9]\d*)?$/.test(text);

function choose<Value extends string>(
  title: string,
  labels: Record<Value, string>,
  current: Value,
  onChosen: (value: Value) => void,
) {
  dismissKeyboard();
  void ActionSheetPresenter.showListPicker({
    title,
    isBigHeader: false,
    noFixedHeight: true,
    analytics: {eventName: 'action_sheet', pageName: 'File expiration choice'},
    getData: () =>
      (Object.keys(labels) as Value[]).map(value => ({
        title: labels[value],
        isSelected: value === current,
        opensNothing: true,
        callBack: () => onChosen(value),
      })),
  });
}

/** What the member sets about the expiration of a file, until it is saved. It begins with what the file has. */
export function useAutoExpiration(flowId: string) {
  const [flow] = useState(() => FlowController.instance.getFlowWithId(flowId));
  const [stored] = useState((): AutoExpiration => flow?.configuration?.autoExpiration ?? {});
  const [count, setCount] = useState(String(stored.unitCount || 1));
  const [unit, setUnit] = useState(stored.unitType || 'weeks');
  const [condition, setCondition] = useState<Condition>(
    stored.startExpireCondition === 'is_viewed' ? 'is_viewed' : 'after_sent',
  );
  const [isShown, setShown] = useState(stored.showInFlow);
  const [message, setMessage] = useState(stored.message);

  const start = condition === 'after_sent' && flow?.firstPublishedAt ? readDate(flow.firstPublishedAt) : undefined;
  const expiry = start ? `File expires on ${printExpiry(expiryFrom(start, Number(count), unit))}` : 'Expires on: TBD';

  return {
    count,
    unit,
    condition,
    isShown: !!isShown,
    description: count ? expiry : '',
    onChangeCount: (text: string) => isCount(text) && setCount(text),
    onPressUnit: () =>
      choose(
        `Expire file ${count}...`,
        Object.fromEntries(UNITS.map(name => [name, name])) as Record<ExpirationUnit, string>,
        unit,
        setUnit,
      ),
    onPressCondition: () => choose(`Expire file ${count} ${unit}...`, CONDITIONS, condition, setCondition),
    onPressShown() {
      dismissKeyboard();
      setShown(!isShown);
    },
    onPressMessage() {
      dismissKeyboard();
      void SmartFileConfigurationNavigator.openExpirationMessageSmartFileActionSheet({
        flowId,
        currentExpirationMessage: message,
        updateExpirationMessage: setMessage,
      });
    },
    values: (): AutoExpiration => ({
      unitCount: Number(count),
      unitType: unit,
      startExpireCondition: condition,
      showInFlow: isShown,
      message,
    }),
  };
}
