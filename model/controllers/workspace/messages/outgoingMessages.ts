import {makeAutoObservable, observableShallow} from 'mobx';
import type {SendRecord} from './Message';

/** A letter that the server has not taken yet. */
export interface OutgoingMessage extends Pick<SendRecord, 'subject' | 'html' | 'scheduledAt'> {
  id: number;
  workspaceId: string;
  /** Given when it did not get out. */
  onRetry?(): unknown;
}

let count = 0;

/** The letters on their way. What did not get out stays here until the member tries again or gives it up. */
class OutgoingMessages {
  private readonly messages = new Map<number, OutgoingMessage>();

  constructor() {
    makeAutoObservable<OutgoingMessages, 'messages'>(this, {messages: observableShallow});
  }

  of = (workspaceId: string) => [...this.messages.values()].filter(message => message.workspaceId === workspaceId);

  /** Returns how it goes on with the letter. */
  add({workspace, subject, html, scheduledAt}: SendRecord) {
    count += 1;
    const message = {id: count, workspaceId: workspace.id, subject, html, scheduledAt};
    return {
      isSending: () => this.put(message),
      hasFailed: (onRetry: () => unknown) => this.put({...message, onRetry}),
      isDone: () => this.remove(message.id),
    };
  }

  remove(id: number) {
    this.messages.delete(id);
  }

  clear() {
    this.messages.clear();
  }

  private put(message: OutgoingMessage) {
    this.messages.set(message.id, message);
  }
}

export const outgoingMessages = new OutgoingMessages();
