export { CustomDatePicker, type CustomDatePickerProps } from './CustomDatePicker';
export { DatePicker, type DatePickerProps } from './DatePicker';
