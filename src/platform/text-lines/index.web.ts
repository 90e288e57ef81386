export const keepLastLines = () => undefined;
