/** So long the server may take to show, and to report, what it has taken. */
export const ZEIGEFRIST = 3000;
