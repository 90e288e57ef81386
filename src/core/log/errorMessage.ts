/** What a failure says, for the data of a log line. */
export const errorMessage = (error: unknown): string => (error instanceof Error ? error.message : String(error));
