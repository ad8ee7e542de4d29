/*
 * Holds the state and actions of the file settings form. Typed texts collect in `edited` and are
 * sent together by `save`, while the comments toggle sends its change at once and the picture
 * actions run separately. Values shown in the form are the edited ones laid over those from the
 * file. Closing by button, by Android's back or after a successful save goes through one function,
 * which also updates the header in the web view.
 */
import {useState} from 'react';
import {FileInteractionCommands} from '@/bridge/FileInteractionCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {updateClientNotes, updateFileDetails} from '@/controllers/ClassicFiles/fileDetails';
import {changeCover, changeIcon} from '@/controllers/ClassicFiles/fileImages';
import {FILE_KINDS, type FileType} from '@/controllers/ClassicFiles/fileKinds';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';

const PAGE = 'file_settings';
const MIN_NAME_LENGTH = 3;

/** The keys are the field names of the server's API. */
type Texts = Partial<Record<'file_title' | 'header_title' | 'header_subtitle', string>>;

export function useFileSettings(componentId: string, file: NonRealmWorkspaceFile) {
  // The file's type has to be a key of `FILE_KINDS`. The cast doesn't check this, and `kind.title`
  // is read during the first render.
  const kind = FILE_KINDS[file.type as FileType];
  // Contains only the fields that the member has changed. A missing key means untouched, which is
  // different from an empty string.
  const [edited, setEdited] = useState<Texts>({});
  const [isSaving, setSaving] = useState(false);
  /** The member's choice while it's being saved. */
  const [canComment, setCanComment] = useState<boolean>();

  const facts = {file_type: file.type, status: file.getFileStatus()};
  // The script is injected before the screen is popped, and this also happens when nothing was
  // saved.
  const close = () => {
    injectJavaScript(FileInteractionCommands.updateHeader());
    NavigationAdapter.pop(componentId);
  };
  const analytics = {
    mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
    eventName: PAGE,
    pageName: `${kind.title} Settings Screen View`,
    props: facts,
  };
  useNavigationScreen(componentId, analytics, close, id => {
    if (id === kind.screens.SETTINGS._CLOSE) close();
  });

  const user = UserStoreAccessors.getConnectedUserEntity();
  // These are display values. An empty header title is shown as the company name, but that name
  // isn't sent unless the member edits the field.
  const stored: Required<Texts> = {
    file_title: file.title ?? '',
    header_title: file.headerTitle || CompanyController.getConnectedCompanyName(),
    header_subtitle: file.headerSubtitle || (user?.name ?? ''),
  };

  async function save() {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'save_file_cover', {
      page: PAGE,
      ...facts,
    });
    setSaving(true);
    // Without a truthy result the screen stays open and `edited` is kept, so the member can press
    // SAVE again.
    if (await tryAndLog('Saving the settings of a file', () => updateFileDetails(file.id, edited))) close();
    setSaving(false);
  }

  // The new value is shown until the request ends, then the file's own value is used again. A
  // defined `canComment` also disables the toggle, so a second change can't start in the meantime.
  async function setNotes(value: boolean) {
    setCanComment(value);
    await tryAndLog('Allowing comments', () => updateClientNotes(file.id, value));
    setCanComment(undefined);
  }

  // An untouched name passes as valid, even if the stored one is short. Once edited, 'ab' with 2
  // characters blocks SAVE and 'abc' with 3 allows it. The comments toggle is offered only for a
  // brochure that hasn't been sent.
  return {
    kind,
    edited,
    isSaving,
    save,
    isValid: edited.file_title === undefined || edited.file_title.length >= MIN_NAME_LENGTH,
    // `??` keeps a field empty after the member clears it. With `||`, the stored text would jump
    // back in.
    field: (name: keyof Texts) => ({
      value: edited[name] ?? stored[name],
      // Builds on the latest texts, so changes to different fields don't overwrite each other.
      onChangeText: (text: string) => setEdited(texts => ({...texts, [name]: text})),
    }),
    notes:
      file.type === 'brochure' && !file.isSent()
        ? {value: canComment ?? file.enableClientNotes, disabled: canComment !== undefined, onValueChange: setNotes}
        : undefined,
    // Pictures aren't part of `edited`, so SAVE doesn't send them. The logo action exists only for
    // the company's owner.
    changeCover: () => void changeCover(file, PAGE),
    changeLogo: user?.isCompanyOwner ? () => void changeIcon(file, PAGE) : undefined,
  };
}
