/** Wherever the machine stands: a test that holds only in UTC, or only in Sweden, fails for everybody. */
process.env.TZ = 'America/New_York';
