/*
 * Lets the member read, edit and sign a proposal's contract in the web page. Messages from the
 * page arrive through `useFileMessages`, which gets the contract check and the function that
 * starts a signature. While signing is on, `useSignature` owns the top bar, the bottom button and
 * the meaning of "back"; otherwise they belong to this screen. Saving leaves the screen only after
 * the contract has passed its check.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {addSignature} from '@/controllers/ClassicFiles/fileSideScreens';
import {getFileById} from '@/controllers/ClassicFiles/storedFiles';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PublicRoutes} from '@/navigation/RouteNames';
import {useIsScreenVisible} from '@/src/app/Components/screens/useIsScreenVisible';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {FileButtons} from '../Interact/FileButtons';
import {FilePage} from '../Interact/FilePage';
import {useContractCheck} from '../Interact/useContractCheck';
import {useFileMessages} from '../Interact/useFileMessages';
import {useFilePage} from '../Interact/useFilePage';
import {useSignature} from '../Interact/useSignature';

/**
 * This ID is set on the back button in `getBar` and compared in the button handler, so both must
 * use the same constant.
 */
const {_BACK} = Screens.WORKSPACE_FILE.PROPOSAL.CONTRACT;
const {_TAPPED, _SUCCESS} = ANALYTICS_EVENT_NAMES;
const ANALYTICS = {pageName: 'Proposal Contract Screen View'};
const TITLE = {name: PublicRoutes.NavBarDynamicTitleBar, alignment: 'center', passProps: {title: 'Contract'}} as const;

/**
 * Only IDs are passed in; the file and the workspace are looked up on each render, and either may
 * be missing.
 */
interface ProposalContractProps {
  componentId: string;
  data: {fileId: string; workspaceId: string};
}

/** Shows the contract of a proposal in the web page, in which the proposal's own screen has already opened the file. */
export const ProposalContract = observer(function ProposalContract({componentId, data}: ProposalContractProps) {
  const {fileId, workspaceId} = data;
  const file = getFileById(fileId);
  const workspace = WorkspaceController.getWorkspaceById(workspaceId);
  const page = useFilePage(file, {isVisible: useIsScreenVisible(componentId), isOpen: true});

  // `properties` is spread last, so a caller can replace `file_type`.
  const track = (event: string, action: string, properties: object) =>
    QNAnalyticsController.newTrackWithProperties(event, action, {file_type: file?.type, ...properties});
  const close = () => NavigationAdapter.pop(componentId);

  const tellChecked = (answer: string) =>
    track(_TAPPED, 'proposal_contract_validation', {
      page: 'proposal_contract',
      source: 'proposal',
      status: file?.getFileStatus(),
      successful_attachment: answer,
    });
  const contract = useContractCheck();
  const save = () => {
    // With no client, or no workspace, the contract isn't checked at all: the member is sent to
    // add a signature first, and this screen stays open.
    if (!workspace?.getClients().length) return void addSignature(workspaceId, fileId);
    // The answer comes through a callback. Both results are tracked, but an invalid contract keeps
    // the screen open so that it can be completed.
    contract.check(isValid => {
      tellChecked(isValid ? 'yes' : 'no');
      if (isValid) close();
    });
  };

  // Must come before `useFileMessages`, which needs `signature.open`. The prefix yields button IDs
  // that end in `.cancel` and `.save`, which keeps them apart from `_BACK`.
  const signature = useSignature(componentId, {
    file,
    screen: 'screens.workspace.file.proposal.contract',
    // Called when the signature's effect is cleaned up. It names all three parts of the bar
    // because signing replaced all three; the empty list is what removes the save button.
    getBar: () => ({
      title: {component: TITLE},
      leftButtons: [{id: _BACK, icon: ICON_IMAGE.NAV_BAR._BACK, color: Colors.GREY._TWO}],
      rightButtons: [],
    }),
    onSaved: source => track(_SUCCESS, 'countersign', {source, page: 'counter_sign'}),
  });
  const onMessage = useFileMessages({
    fileId,
    workspaceId,
    fileType: file?.type,
    analyticsPage: 'proposal_contract',
    page,
    contract,
    onSign: signature.open,
  });
  // Going back during signing gives up the signature only. A second "back" then closes the screen.
  const onBack = () => (signature.isSigning ? signature.cancel() : close());
  useNavigationScreen(componentId, ANALYTICS, onBack, id => {
    // The signature gets the first look at each button. It returns false for IDs that aren't its
    // own, and only then is `_BACK` considered.
    if (!signature.onButton(id) && id === _BACK) close();
  });

  const button = file?.canEdit() ? {text: 'SAVE CONTRACT', onPress: save} : {text: 'DONE', onPress: close};
  return (
    <View style={styles.screen}>
      <FilePage componentId={componentId} isLoading={page.isLoading} onMessage={onMessage} />
      <FileButtons right={signature.isSigning ? signature.button : button} />
    </View>
  );
});

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.WHITE._ONE}});
