import {createContext} from 'react';

interface ScheduledEmail {
  setTime(date: Date): void;
  removeSchedule(): void;
  scheduledToBeSent?: Date | null;
  /** True if the server already has the scheduled email. The member can then only remove it. */
  isHideAllDates: boolean;
  goTo(page: number): void;
}

export const ScheduledEmailActionSheetContext = createContext<ScheduledEmail>({
  setTime() {},
  removeSchedule() {},
  isHideAllDates: false,
  goTo() {},
});
