import {Screens} from '@/constants/Screens';
import {PrivateRoutes} from '@/navigation/RouteNames';

const {PROPOSAL, INVOICE, AGREEMENT, QUESTIONNAIRE, BROCHURE} = Screens.WORKSPACE_FILE;

const payable = {isPayable: true, settingsLabel: 'Edit cover', coversBar: false} as const;
const written = {isPayable: false, settingsLabel: 'Edit cover', coversBar: true} as const;

/** `prefix` starts the route names. `coversBar`: the cover image is behind the top bar of the settings screen. */
export const FILE_KINDS = {
  proposal: {...payable, prefix: 'Proposal', title: 'Proposal', name: 'proposal', screens: PROPOSAL},
  invoice: {...payable, prefix: 'Invoice', title: 'Invoice', name: 'invoice', screens: INVOICE},
  agreement: {...written, prefix: 'Agreement', title: 'Contract', name: 'contract', screens: AGREEMENT},
  questionnaire: {
    ...written,
    prefix: 'Questionnaire',
    title: 'Questionnaire',
    name: 'questionnaire',
    screens: QUESTIONNAIRE,
  },
  brochure: {
    ...written,
    prefix: 'Brochure',
    title: 'Brochure',
    name: 'brochure',
    screens: BROCHURE,
    settingsLabel: 'Brochure settings',
    coversBar: false,
  },
} as const;

export type FileType = keyof typeof FILE_KINDS;
type Suffix = 'Interact' | 'AttachList' | 'AttachExpendedList' | 'SaveTemplate' | 'Settings';

export const isFileType = (type?: string): type is FileType => Object.hasOwn(FILE_KINDS, type ?? '');

export const routeOf = (type: FileType, suffix: Suffix) => PrivateRoutes[`${FILE_KINDS[type].prefix}${suffix}`];
