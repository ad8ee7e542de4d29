import {NOT_INTERESTED_EMAIL} from '@/constants/AppConstants/NOT_INTERESTED_EMAIL';

const {_ID, _RECIPIENT_NAME, _SENDER_NAME, _COMPANY_NAME} = NOT_INTERESTED_EMAIL;

/** The built-in template with which every company can decline an inquiry. The composer fills in the names. */
export const declineTemplate = {
  _id: _ID,
  subject: "Sorry, I'm unavailable...",
  title: 'Unavailable (default)',
  fileAttachments: [],
  imageAttachments: [],
  html_body:
    `<p>Hi ${_RECIPIENT_NAME},</p>` +
    "<p>Thanks for reaching out!<br>Unfortunately, we're not available on your project date.</p>" +
    '<p>If you would like other recommendations, let me know.</p>' +
    '<p>I really appreciate the inquiry and I hope you have a great event!</p>' +
    `<p>Sincerely,</p><p>${_SENDER_NAME}<br>${_COMPANY_NAME}</p>`,
};
