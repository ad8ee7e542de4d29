/*
 * Opens the list from which a file or template of one kind is chosen, on top of the current
 * screen. LISTS gives each kind its route and its button ids, and canBeListed tells whether a kind
 * has such a list.
 */
import {Screens} from '@/constants/Screens';
import {leaveButton} from '@/navigation/leaveButton';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';

const {PROPOSAL, INVOICE, AGREEMENT, BROCHURE, QUESTIONNAIRE, FLOW} = Screens.WORKSPACE_FILE;

/**
 * The keys define which kinds are accepted: canBeListed and the parameter type of pushAttachFile
 * both follow from them.
 */
const LISTS = {
  flow: {name: PrivateRoutes.FlowAttachList, buttons: FLOW.ATTACH_LIST},
  proposal: {name: PrivateRoutes.ProposalAttachList, buttons: PROPOSAL.ATTACH_LIST},
  invoice: {name: PrivateRoutes.InvoiceAttachList, buttons: INVOICE.ATTACH_LIST},
  agreement: {name: PrivateRoutes.AgreementAttachList, buttons: AGREEMENT.ATTACH_LIST},
  brochure: {name: PrivateRoutes.BrochureAttachList, buttons: BROCHURE.ATTACH_LIST},
  questionnaire: {name: PrivateRoutes.QuestionnaireAttachList, buttons: QUESTIONNAIRE.ATTACH_LIST},
};

interface AttachedFrom {
  workspaceId: string;
  /** Opened for itself, not to be attached to a letter. */
  isOpeningStandaloneFile: boolean;
}

/**
 * Check a plain text with this before calling pushAttachFile. Object.hasOwn ignores inherited
 * names, so "toString" is not taken for a kind.
 */
export const canBeListed = (kind: string): kind is keyof typeof LISTS => Object.hasOwn(LISTS, kind);

/** The files and templates of a kind, to choose from. `title` names the kind. */
export function pushAttachFile(componentId: string, kind: keyof typeof LISTS, title: string, data: AttachedFrom) {
  const {name, buttons} = LISTS[kind];
  return NavigationAdapter.push(componentId, {
    component: {
      name,
      passProps: {data: {...data, isModal: false}},
      options: {
        topBar: {
          visible: true,
          title: {text: `Attach ${title}`},
          leftButtons: [{...leaveButton(true, buttons), testID: 'e2e_rules'}],
        },
      },
    },
  });
}
