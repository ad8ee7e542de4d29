import {FieldBoolean} from '@/constants/FieldBoolean';
import {FirebaseErrors} from '@/constants/FirebaseErrors';
import {IS_ANDROID} from '@/platform/device';
import {crashReports} from '@/platform/integrations/crashReports';
import {keepLine} from '@/platform/integrations/recentLines';
import {remoteConfiguration} from '@/platform/integrations/remoteConfiguration';
import {DatadogLogger} from './DatadogLogger';
import {Globals} from './Globals';
import {Log} from './Log';
import {StoreAccess} from './StoreAccess';
import {withInstance} from './withInstance';

type ReportedUser = {
  id: string | null;
  name?: string | null;
  email?: string | null;
  companyId?: string | null;
  account?: {predictedMemberSegment?: string | null} | null;
};

const memberId = () => StoreAccess.member()?.id ?? undefined;

/** The remote configuration and the crash reports. */
export const FirebaseController = withInstance({
  /** Returns the value as text. Rejects if the configuration can't be loaded. */
  async getConfigByKey({key}: {key: string; asFunction?: 'asString'}) {
    const isNew = await remoteConfiguration.load(memberId());
    if (isNew) Log.log(`Configs were retrieved from the backend and activated.${key}`);
    return remoteConfiguration.value(key);
  },

  /** Always loads the configuration again, because a version of the app may have been blocked a minute ago. */
  async getForceUpdateConfig() {
    try {
      await remoteConfiguration.reload(memberId());
      return remoteConfiguration.value(IS_ANDROID ? 'android' : 'ios');
    } catch (error) {
      DatadogLogger.log('getForceUpdateConfig', 'Error', {error: String(error)});
      throw error;
    }
  },

  setUserId(id: string) {
    crashReports.setUserId(id);
  },

  setInitialData({id, name, email, companyId, account}: ReportedUser) {
    const hasFlows = StoreAccess.get()?.featureFlagStore.flowsEnabledNew === FieldBoolean._TRUE;
    crashReports.setUserId(id ?? '');
    crashReports.setAttributes({
      name: name ?? '',
      email: email ?? '',
      companyId: companyId ?? '',
      js: String(Globals.SCRIPT_VERSION),
      fullStoryEnabled: hasFlows ? 'yes' : 'no',
      ...(account?.predictedMemberSegment && {predicted_member_segment: account.predictedMemberSegment}),
    });
  },

  /** Keeps the last lines of the log, which are sent with each crash report. */
  firebaseLog: keepLine,

  firebaseRecordError(message?: string, code: number = FirebaseErrors._DEFAULT) {
    crashReports.recordError(`code: ${code} error: ${message || 'none'}`);
  },
});
