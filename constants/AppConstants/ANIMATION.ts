/** Names of animation documents. */
export const ANIMATION = {LOGIN: {_NEW_BRAND: 'new-brand'}} as const;
