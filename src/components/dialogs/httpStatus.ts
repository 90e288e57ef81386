export const HttpStatus = { BAD_REQUEST: 400, CONFLICT: 409 } as const;
