/** What the hosted web application is told to do. It answers when its page stands. */
export interface WebAppCommand {
  action: string;
  type: 'actionWithResponse';
}

const command = (action: string): WebAppCommand => ({action, type: 'actionWithResponse'});

/** The pages that screens of the app show. */
export const WebAppNavigationCommands = {
  goToPayments: () => command('goToPayments()'),
  goToProfitAndLoss: () => command('goToProfitAndLoss()'),
  goToReports: () => command('goToReports()'),
  goToBankDetails: () => command('goToBankDetails()'),
  goToYearInReviewPage: () => command('goToYearInReviewPage()'),
};
