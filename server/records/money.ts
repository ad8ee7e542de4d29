/** "$1,000.00" */
export const money = (amount: number, currency = 'USD') =>
  amount.toLocaleString('en-US', {style: 'currency', currency});

/** What one thing costs, as it was set: "$0.145". */
export const unitMoney = (amount: number) =>
  amount.toLocaleString('en-US', {style: 'currency', currency: 'USD', maximumFractionDigits: 10});
