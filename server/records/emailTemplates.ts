/*
 * Describes the email templates that a company stores, with their texts and attachments, and
 * registers them as a record kind.
 */
import {type Entry, kind} from '../storage/kind';
import type {Attachment, Image} from './images';

export type EmailTemplate = Entry & {
  company_id: string;
  title: string;
  email_type: string;
  subject: string;
  html_body: string;
  file_attachments: Attachment[];
  image_attachments: Image[];
};

export const emailTemplates = kind<EmailTemplate>('email_template', 'company_id');
