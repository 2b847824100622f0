export type DatePickerMode = 'date' | 'time' | 'datetime';

export type PlatformDatePickerProps = {
  value: Date;
  mode: DatePickerMode;
  onPick: (date: Date) => void;
  /** Dialogs only: closed without a choice. */
  onDismiss?: () => void;
  minimumDate?: Date;
  maximumDate?: Date;
};
