export const DateManager = {
  /** In the phone's time zone. */
  isDateToday(date?: Date) {
    return date?.toDateString() === new Date().toDateString();
  },
};
