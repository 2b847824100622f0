/** What the levels machine calls the sign-up landing; its route has another name. */
export const SIGN_UP_STATE = 'LoginComp';
