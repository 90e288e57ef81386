import type { ActivityType } from './activities';
import type { PaymentStatus } from './invoices';

/** The empty text stands for all types together. */
export type TrainingTypeFilter = ActivityType | '';

/** Amounts in minor units by currency code, in the order in which screens offer them. */
export type CurrencyAmounts = Record<string, number>;

export type MonthlyTotals<Total> = { totalCurrentMonth: Total; totalPreviousMonth: Total };

/** Minutes, despite the field's name; for video feedback the number of videos. */
type DailyStatistics = { date: string; bookedHours: number };

export type WeeklySessionStatistics = { averagePerWeek: number; dailyStatistics: DailyStatistics[][] };

/** `aggregationUnitValue` is a day, or the month's number when the period is a year. */
type IncomeEntry = { aggregationUnitValue: string | number; income: CurrencyAmounts };

export type IncomeStatistics = { average?: CurrencyAmounts | null; incomeStatistics: IncomeEntry[][] };

export type IncomeSummary = {
  total: CurrencyAmounts;
  totalPrevious: CurrencyAmounts;
  traditionalTraining: CurrencyAmounts;
  training: CurrencyAmounts;
  product: CurrencyAmounts;
  feedback: CurrencyAmounts;
  unpaid: CurrencyAmounts;
};

export type BookedTotals = { booked: number; available: number; total: number; totalLastWeek: number };

export type NearestSession = {
  id: string;
  type: ActivityType;
  date: string;
  duration: number;
  invoiceStatus?: PaymentStatus | null;
  riderId: string;
  riderName: string;
  riderPhoto?: string;
  riderPhone?: string;
  riderEmail?: string;
  riderAge?: number | null;
  studentStartDate?: string;
  address?: string;
  country?: string;
};

/** A student's lesson with the trainer's feedback. */
export type CrmFeedback = {
  id: string;
  type: ActivityType;
  date: string;
  duration: number;
  video?: string | null;
  feedbackText?: string | null;
};
