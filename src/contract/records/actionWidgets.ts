export type ActionWidgetRecord = {
  id: string;
  header: { title: string; link: string; bg_color: string; font_color: string };
  /** Shown only if the app knows this kind. */
  check_compatibility: boolean;
  logs_required: boolean;
};
