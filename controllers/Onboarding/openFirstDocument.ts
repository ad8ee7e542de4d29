/*
 * Takes a new member to the screen for sending the test file; tryAndLog turns a rejection into a
 * falsy result, which selects the fallback.
 */
import {LoginNavigation} from '@/controllers/Login/LoginNavigation';
import {tryAndLog} from '@/core/tryAndLog';
import {letNewMemberIn} from './letNewMemberIn';

/** If this fails, the tabs open instead. */
export async function openFirstDocument(componentId: string) {
  const open = () => LoginNavigation.openSendTestFlowScreen(componentId);
  if (!(await tryAndLog('The first document', open))) await letNewMemberIn();
}
