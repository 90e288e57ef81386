/** For a paging list whose items start `inset` points after its edge: a browser has to be told where they come to rest. */
export const snapInsetStyle = (inset: number) => ({ scrollPaddingLeft: inset });
