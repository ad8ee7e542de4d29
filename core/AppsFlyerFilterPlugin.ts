/*
 * Decides for one analytics event at a time: `execute` returns the event to let it go on, or
 * `undefined` to hold it back.
 */
import type {AnalyticsEvent} from '@/platform/integrations/analytics';

const ALLOWED = new Set([
  'click:choose_template',
  'success:selected_smart_file_template',
  'tap:file_invoice',
  'tap:file_questionnaire',
  'load:customize contract field',
  'success:customize contract field',
  'action:complete_setup_guide_step',
  'action:next: add client',
  'action:select client for new project',
  'tap:select_project_for_template',
  'tap:view_project_tasks',
  'success:ws_participant_added',
  'tap:create meeting',
  'success:connect_bank_account',
  'action:branding_skip_add_logo',
  'action:branding_edit_logo',
  'success:logo added',
  'load:client_view',
  'tap:show_client_view',
  'success:mark_as_paid',
  'success:af_complete_registration',
]);

/** Lets only a few events through to the attribution service. */
export class AppsFlyerFilterPlugin {
  readonly type = 'before';

  execute(event: AnalyticsEvent) {
    // Other types than 'track' pass unchecked. The name must match exactly: 'tap:create meeting'
    // passes, 'tap:create_meeting' doesn't. A track event without a name is held back.
    return event.type !== 'track' || ALLOWED.has(event.event ?? '') ? event : undefined;
  }
}
