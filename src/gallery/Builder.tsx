/*
 * Opens the sheets of the file builder from a list of buttons, with sample pages and blocks. A
 * button hands over just a name; the modal looks it up in `sheets` and writes the matching view
 * state and block to the bridge, from where `BuilderSheets` is fed. The sheets share one flow id,
 * so opening one overwrites the state that the one before it left.
 */
import {observer} from 'mobx-react-lite';
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {TBlockType} from '@/constants/BlockEnums';
import {ViewState} from '@/constants/ViewState';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {toSpaceCase} from '@/core/toSpaceCase';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {builderMenus} from '@/src/routes/private/New/Flow/FlowView/builderMenus';
import {builderSheetEvents} from '@/src/routes/private/New/Flow/FlowView/builderSheetEvents';
import {FlowProvider} from '@/src/routes/private/New/Flow/FlowView/FlowSettingsContext';
import {BuilderSheets, sheetsByView} from '@/src/routes/private/New/FlowActionSheets/BuilderSheets';
import {sampleBlock, samplePages} from './builderSamples';
import {Row, Section} from './Section';

const FLOW_ID = 'gallery';
/**
 * Called below without the bridge in front, so these must not rely on `this`.
 */
const {getSmartFileBuilderData, setSmartFileBuilderData, setSmartFileBuilderDataOnLoad} = SmartFileBuilderBridge;

/** The sheets for the whole file by their view state, and the sheets for a block by its type. */
const sheets: Record<string, object> = Object.fromEntries([
  ...Object.entries(ViewState)
    .filter(([, viewState]) => sheetsByView[viewState])
    .map(([name, viewState]) => [toSpaceCase(name), {viewState, block: sampleBlock(TBlockType.CompositionBlock)}]),
  ...Object.values(TBlockType).map(type => [
    toSpaceCase(type),
    {viewState: ViewState.BlockView, block: sampleBlock(type)},
  ]),
]);

interface BuilderSheetScreenProps {
  componentId: string;
  name: string;
}

/** Shows one of the builder's sheets without the web page. The sheet can open other sheets, as in the builder. */
export const BuilderSheetScreen = observer(function BuilderSheetScreen({componentId, name}: BuilderSheetScreenProps) {
  const close = () => void NavigationAdapter.dismissModal(componentId, 'gallery');
  // Made once, so the sheets get the same handlers at each render. The four entries after the
  // spread replace the usual ones of that name: here they just dismiss the modal.
  const [event] = useState(() => ({
    ...builderSheetEvents(FLOW_ID),
    onNavigateToEdit: close,
    closeWrapper: close,
    closeWithoutPublish: close,
    informParticipants: close,
  }));
  // Keeps the `close` of the first render, which is enough as long as `componentId` stays the
  // same.
  const [onScreenEvents] = useState(() => builderMenus({componentId, flowId: FLOW_ID, close}));
  // Runs after the first render, which therefore still gets what the bridge held before.
  // `observer` renders again when observable data that was read changes.
  useEffect(() => {
    setSmartFileBuilderDataOnLoad(FLOW_ID);
    const pages = {pages: samplePages, selectedPage: samplePages[0], isPageReady: true};
    // The order of the spreads matters: the entry from `sheets` comes last and wins over the
    // fields before it. A name that isn't in `sheets` adds nothing, so no view state is written.
    setSmartFileBuilderData(FLOW_ID, {isForceEdit: true, ...pages, ...sheets[name]});
  }, [name]);

  return (
    <FlowProvider componentId={componentId} flowId={FLOW_ID} data={{} as never}>
      <View style={{flex: 1, paddingTop: 40}}>
        <QNActionButton theme="secondary" text={`Close ${name}`} onPress={close} />
        <BuilderSheets
          flowId={FLOW_ID}
          builder={getSmartFileBuilderData(FLOW_ID)}
          event={event}
          onScreenEvents={onScreenEvents}
        />
      </View>
    </FlowProvider>
  );
});

/**
 * `passProps` carries the name to the screen, which finds its data by it. `as never` turns off the
 * type check for this object, so a misspelt option goes unnoticed.
 */
const open = (name: string) => {
  const component = {name: 'gallery/builder', passProps: {name}, options: {topBar: {visible: false}}} as never;
  return NavigationAdapter.showModal({stack: {children: [{component}]}});
};

export const BuilderSection = () => (
  <Section name="Builder sheets">
    <Row>
      {Object.keys(sheets).map(name => (
        <QNActionButton key={name} size="large" theme="secondary" text={name} onPress={() => void open(name)} />
      ))}
    </Row>
  </Section>
);
