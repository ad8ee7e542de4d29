/*
 * Shows a confirmation sheet with two answers and a link. The texts and the action to run come
 * from the caller through `data`, while the sheet itself handles tracking and closing. Both
 * answers go through one shared wrapper that is given the sheet's `close`, and the link stays
 * outside of it.
 */
import {Pressable, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {URLS} from '@/constants/AppConstants/URLS';
import {openExternalUrl} from '@/core/openExternalUrl';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {ConfirmationSheetStyles as styles} from '@/src/app/Components/sheets/ConfirmationSheetStyles';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';

interface DeactivateLeadFormsActionSheetProps {
  componentId: string;
  data: {
    title: string;
    subtitle: string;
    linkText: string;
    submitButtonText: string;
    cancelButtonText: string;
    /**
     * Runs only for the confirming answer. The sheet neither waits for the promise nor handles its
     * rejection, so the caller has to report a failure itself.
     */
    onSubmit(): Promise<unknown>;
  };
}

const {DEACTIVATE_LEAD_FORMS_ACTION_SHEET: PAGE} = ANALYTICS_PAGES.LEAD_FORMS;

/**
 * Puts the page into each event, so callers pass just the name of the action.
 */
const track = (action: string) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, {page: PAGE});

/** Asks before a lead form is turned off. Visitors then can't send inquiries with it. */
export function DeactivateLeadFormsActionSheet({componentId, data}: DeactivateLeadFormsActionSheetProps) {
  const {title, subtitle, linkText, submitButtonText, cancelButtonText, onSubmit} = data;
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data: undefined,
    analytics: {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: 'deactivate_lead_forms', pageName: PAGE},
  });
  // Both buttons take their handler from this one `answer`. Separate calls of the hook would treat
  // them as unrelated presses, though they answer the same question.
  const answer = useSinglePress(providerProps.close);
  const turnOff = answer(() => {
    track('turn_off_lead_form');
    // `void` marks the promise as deliberately not awaited. Progress and result have to be shown
    // somewhere other than in this sheet.
    void onSubmit();
  });
  const keepLive = answer(() => track('keep_live_lead_form'));
  // Looking at the closed form is not an answer. This handler bypasses `answer` and doesn't call
  // `close`, so the member can still choose afterwards.
  const seeClosedForm = () => {
    track('link_preview');
    void openExternalUrl(URLS._LEAD_FORM_INACTIVE);
  };

  return (
    <ActionsUltraActionSheet {...wrapperProps} accessibilityLabel={title}>
      <View style={styles.panel}>
        <Header style={styles.header}>{title}</Header>
        <PaperText style={styles.subtitle}>{subtitle}</PaperText>
        <Pressable accessibilityRole="link" onPress={seeClosedForm} style={styles.linkPlace}>
          <PaperText style={styles.link}>{linkText}</PaperText>
        </Pressable>
        <View style={styles.buttons}>
          <QNActionButton text={cancelButtonText} theme="secondary" onPress={keepLive} />
          <QNActionButton text={submitButtonText} theme="primary destructive" onPress={turnOff} />
        </View>
      </View>
    </ActionsUltraActionSheet>
  );
}
