/** Under the buttons and the cards of the manage-horses sheet. */
export const dropShadow = { boxShadow: '0 4px 10px rgba(36, 45, 48, 0.2)' } as const;
