/** "$1,000.00" */
export const money = (amount: number, currency = 'USD') =>
  amount.toLocaleString('en-US', {style: 'currency', currency});
