/** In dollars. */
export const BUDGET = [
  {text: '$0 - $100', min: 0, max: 100},
  {text: '$100 - $300', min: 100, max: 300},
  {text: '$300 - $600', min: 300, max: 600},
  {text: '$600 - $1,000', min: 600, max: 1000},
  {text: '$1,000 - $1,500', min: 1000, max: 1500},
  {text: '$1,500 - $2,000', min: 1500, max: 2000},
  {text: '$2,000 - $3,000', min: 2000, max: 3000},
  {text: '$3,000 - $4,000', min: 3000, max: 4000},
  {text: '$4000 - $5,000', min: 4000, max: 5000},
  {text: '$5,000+', min: 5000},
] as const;
