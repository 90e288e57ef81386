export const PermissionRationale = {
  NOT_NOW: 'Not now',
  PN: {
    TITLE: 'Enable Notifications',
    GENERAL:
      "Enable push notifications and get instant updates when you're not using Tovanik*. Turn notifications off under your profile anytime.\n\n*Please note that your custom reminders require this feature.",
    ANALYTICS_UPLOAD: 'Enable push notifications to get notified when the results are ready.',
    DIARY_REMINDER: "Reminders won't work unless notifications are enabled. Would you like to turn them on now?",
    BOOKING: 'Enable push notifications and get instantly notified when the trainer responds to your booking request.',
    PROPOSAL: 'Enable push notifications and get instantly notified when the rider responds to your booking proposal.',
    PROPOSAL_INSURANCE:
      'Enable push notifications and get instantly notified when the customer responds to your meeting proposal.',
  },
  CALENDAR: {
    TITLE: 'Enable Calendar',
    BOOKING:
      "Don't miss the training. Provide calendar access for Tovanik to synchronise training events with your phone.",
    BOOKING_INSURANCE:
      "Don't miss the meeting. Provide calendar access for Tovanik to synchronise meeting events with your phone.",
  },
};
