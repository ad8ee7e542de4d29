/*
 * Looks up the file, writes its title into the subject and body of an email, and hands both to the
 * message composer as a template. The command that publishes is injected into the page from
 * `onSend`, and nothing here publishes earlier.
 */
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {escapeHTML} from '@/core/escapeHTML';
import {FlowController} from '@/model/controllers/FlowController';
import {pushFlowToMessageComposerScreen} from './pushFlowToMessageComposerScreen';

interface ChangedFlow {
  componentId: string;
  flowId: string;
  createType?: string;
}

/**
 * The body is HTML, so the title is escaped: "A < B" could otherwise be read as the start of a
 * tag.
 */
const emailAbout = (title: string) =>
  `Hi,<br/>This message is to inform you that I've made updates to ${escapeHTML(title)}. Take some time to review and ` +
  'let me know if you have any questions. Please note that you must approve your revised contract by clicking ' +
  '"Approve revisions" on that page.';

/** Opens an email about the changes to everyone who has the file. Sending the email publishes the changes. */
export function informParticipants({componentId, flowId, createType}: ChangedFlow) {
  const flow = FlowController.getFlowWithId(flowId);
  // The composer also opens for a file that isn't found, with an empty title.
  const title = flow?.title ?? '';
  return pushFlowToMessageComposerScreen({
    componentId,
    flowId,
    createType,
    workspaceId: flow?.workspaceId,
    template: {
      id: 'dummy',
      title: 'dummy',
      emailType: 'dummy',
      subject: `A few updates to ${title}`,
      htmlBody: emailAbout(title),
    },
    onSend: () => injectJavaScript(FlowBuilderCommands.publishAfterShare()),
  });
}
