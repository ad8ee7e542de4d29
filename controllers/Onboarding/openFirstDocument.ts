import {LoginNavigation} from '@/controllers/Login/LoginNavigation';
import {attempt} from '@/core/attempt';
import {letNewMemberIn} from './letNewMemberIn';

/** The account stands. Should its first document not open, the member is let in all the same. */
export async function openFirstDocument(componentId: string) {
  const open = () => LoginNavigation.openSendTestFlowScreen(componentId);
  if (!(await attempt('The first document', open))) await letNewMemberIn();
}
