export const RequiredActions = {
  UNPAID_INVOICE: 'You have an unpaid invoice.',
  PAST_DUE_REQUIREMENTS: 'Your payout account is disabled. Please provide missing information.',
  CURRENTLY_DUE_REQUIREMENTS: 'Please update the payout account information until %{date} to keep it enabled.',
  EVENTUALLY_DUE_REQUIREMENTS: "You're reaching the payout threshold. Please update the payout account information.",
};
