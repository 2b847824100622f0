/**
 * Shared by phones and browsers, though browsers never report 'inactive'.
 */
export type AppState = 'active' | 'background' | 'inactive';
export type AppStateListener = (state: AppState) => void;
