import {appBindings} from './private/App/bindings';
import {calendarBindings} from './private/Calendar/bindings';
import {classicFilesBindings} from './private/ClassicFiles/bindings';
import {communityBindings} from './private/Community/bindings';
import {companyBindings} from './private/Company/bindings';
import {contactsBindings} from './private/Contacts/bindings';
import {emailsBindings} from './private/Emails/bindings';
import {engagementBindings} from './private/Engagement/bindings';
import {financeBindings} from './private/Finance/bindings';
import {leadFormsBindings} from './private/LeadForms/bindings';
import {smartFilesBindings} from './private/New/Flow/bindings';
import {builderBindings} from './private/New/FlowActionSheets/bindings';
import {invoicesBindings} from './private/New/FlowActionSheets/Invoice/bindings';
import {newSetupGuideBindings} from './private/NewSetupGuide/bindings';
import {onboardingBindings} from './private/Onboarding/bindings';
import {projectsBindings} from './private/Projects/bindings';
import {searchBindings} from './private/Search/bindings';
import {settingsBindings} from './private/Settings/bindings';
import {setupGuideBindings} from './private/SetupGuide/bindings';
import {tabsBindings} from './private/Tabs/bindings';
import {tasksBindings} from './private/Tasks/bindings';
import {timeTrackerBindings} from './private/TimeTracker/bindings';
import {workspaceBindings} from './private/Workspace/bindings';

/** Each area binds its own routes. */
export const privateBindings = {
  ...appBindings,
  ...financeBindings,
  ...builderBindings,
  ...calendarBindings,
  ...classicFilesBindings,
  ...communityBindings,
  ...companyBindings,
  ...contactsBindings,
  ...engagementBindings,
  ...invoicesBindings,
  ...leadFormsBindings,
  ...emailsBindings,
  ...newSetupGuideBindings,
  ...onboardingBindings,
  ...projectsBindings,
  ...searchBindings,
  ...settingsBindings,
  ...setupGuideBindings,
  ...smartFilesBindings,
  ...tabsBindings,
  ...tasksBindings,
  ...timeTrackerBindings,
  ...workspaceBindings,
} as const;
