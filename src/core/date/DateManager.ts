export const DateManager = {
  /** By the phone's own calendar. */
  isDateToday(date?: Date) {
    return date?.toDateString() === new Date().toDateString();
  },
};
