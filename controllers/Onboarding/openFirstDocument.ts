import {LoginNavigation} from '@/controllers/Login/LoginNavigation';
import {tryAndLog} from '@/core/tryAndLog';
import {letNewMemberIn} from './letNewMemberIn';

/** The account stands. Should its first document not open, the member is let in all the same. */
export async function openFirstDocument(componentId: string) {
  const open = () => LoginNavigation.openSendTestFlowScreen(componentId);
  if (!(await tryAndLog('The first document', open))) await letNewMemberIn();
}
