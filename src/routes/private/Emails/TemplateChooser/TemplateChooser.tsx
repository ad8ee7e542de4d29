/*
 * Lists the email templates for one `decisionType` and lets the member choose one. A tap marks the
 * row as loading and calls the opener's `callback`, which loads the template and closes the
 * screen. Leaving without a choice goes through `close`, which tells the opener first and then
 * dismisses the screen.
 */
import {useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {EmailTemplateController} from '@/controllers/Emails/EmailTemplateController';
import {NetworkController} from '@/core/NetworkController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import {LoadedList} from '@/src/app/Components/lists/LoadedList';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import picture from '@/src/assets/illustrations/empty-generic.svg';
import {EmailItemCell} from './EmailItemCell';

interface TemplateChooserProps {
  componentId: string;
  data: {
    /** Loads the template, and closes this screen afterwards. */
    callback(componentId: string, templateId: string): unknown;
    /**
     * Only tints the matching row. It can still be tapped, which loads the template again.
     */
    chosenTemplateId?: string;
    /** Called when the member taps the close button, before a template was chosen or loaded. */
    onClose?(): void;
    /** Like `onClose`, but called when the member uses Android's back button. */
    onBack?(): void;
    decisionType: number;
    source: string;
  };
}

export function TemplateChooser({componentId, data}: TemplateChooserProps) {
  const {callback, chosenTemplateId, onClose, onBack, decisionType, source} = data;
  const templates = useLoaded(() => EmailTemplateController.getTemplates(decisionType));
  // The id of the tapped template. It shows the spinner on that row and blocks further choices.
  const [pressedId, setPressedId] = useState<string>();
  // A source of "Email" gives the event `select_email_template` and the text "any email
  // templates", while the page name keeps the capital.
  const kind = source.toLowerCase();

  const analytics = {
    mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
    eventName: `select_${kind}_template`,
    pageName: `Template Picker ${source}`,
  };
  // `dismiss` is declared further down. That works because `close` runs only on a later tap, when
  // the hook has already returned it.
  const close = (tellOpener?: () => void) => {
    tellOpener?.();
    dismiss();
  };
  // The back button and the close button do the same except for whom they tell: `onBack` or
  // `onClose`. Other button ids are ignored.
  const [dismiss] = useNavigationScreen(
    componentId,
    analytics,
    () => close(onBack),
    buttonId => buttonId === Screens.PIPELINE.TEMPLATES._CLOSE && close(onClose),
  );

  const choose = (id: string) => {
    // Once a template has been tapped, taps on any row are ignored, so a slow load isn't joined by
    // a second one.
    if (pressedId) return;
    setPressedId(id);
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._CLICK, 'choose_template', {Type: source});
    // The screen isn't dismissed here, because the callback does that with `componentId` when it
    // has finished.
    void callback(componentId, id);
  };

  return (
    <LoadedList
      {...templates}
      style={{backgroundColor: Colors.WHITE._ONE}}
      failureText="ERROR HAS OCCURRED"
      empty={
        <EmptyState
          picture={picture}
          title={`Aww sad, you don't have any ${kind} templates`}
          text={`Go to ${NetworkController.getQNUrl()} > Tools > Templates,\nto create your first template.`}
        />
      }
      renderItem={({item}) => (
        <EmailItemCell
          template={item}
          isChosen={item.id === chosenTemplateId}
          isLoading={item.id === pressedId}
          onPress={choose}
        />
      )}
    />
  );
}
