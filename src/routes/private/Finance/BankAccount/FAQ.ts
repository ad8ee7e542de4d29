/** An open answer is at most 500 points high, about twenty lines on a narrow phone. The rest would be cut off. */
export const FAQ = [
  {
    question: 'Do I need a business bank account to accept client payments?',
    answer: `No. You can accept payments with an individual, a sole proprietor, or an LLC, partnership or corporation account.

Individual: you run your business without an Employer Identification Number (EIN) and file taxes under your social security number.

Sole proprietor: you registered your business with the IRS on an SS-4 form and have an EIN.

LLC, partnership, corporation: your business pays taxes as such and has an EIN.`,
  },
  {
    question: 'Why do I need to enter my social security number?',
    answer:
      'US regulations require everyone who accepts payments to verify their identity. Verifying your personal, business and bank details protects you and your business from fraud.',
  },
  {
    question: 'How do I accept payments?',
    answer:
      'Connect your bank account and start sending invoices. Your clients get the payment schedule and pay by credit card or ACH bank transfer (US only). Processed payments are deposited straight into your bank account.',
  },
  {
    question: 'What’s the payment experience like for my clients?',
    answer: `Your client receives an invoice, reviews the payment schedule, pays by credit card or ACH bank transfer (US only), whichever you accept, and gets a confirmation.

You decide whether tips and autopay are offered. With several payments, you can send reminders yourself or automate them, and clients can pay early.

Learn more about your client’s invoice experience in our help center.`,
  },
  {
    question: 'Will I be notified when a payment is made?',
    answer:
      'Yes. You get an email for every client payment. You can also switch on desktop and mobile notifications in the app.',
  },
  {
    question: 'Do I need to manually move payments into my bank account?',
    answer:
      'No. A payment is deposited right after processing. If you received a payment before you added your bank details, it’s deposited once they’re added and your account is verified.',
  },
  {
    question: 'How long does it take to get client payments?',
    answer:
      'Credit card payments reach your bank account in 2–3 business days, ACH bank transfers in 7–8. If you’re eligible, instant deposit delivers within 24 hours.',
  },
  {
    question: 'Are there processing or transaction fees?',
    answer: `Every payment processor charges a fee per transaction, depending on its type. Learn more about transaction types in our help center.

Cardholder-entered payments: 2.9% + 25¢ per payment
Card-on-file payments: 3.4% + 9¢ per payment
ACH bank transfer: flat 1.5% per payment`,
  },
  {
    question: 'What security measures do you use to protect my payments?',
    answer:
      'Preventing fraud is a priority for us. Our team helps anyone in need, whether it’s about fraud or a client dispute. That hands-on approach is what sets us apart.',
  },
];
