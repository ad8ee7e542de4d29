/** The id of what covers a sign-up while the server makes the account. */
export const SIGN_UP_COVER = 'CreateUserLoader';
