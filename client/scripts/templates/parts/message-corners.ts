/** Messages in a row by the same player form one block: the class that shapes one of them. */
export function messageCorners(isFirst: boolean, isLast: boolean): string {
  if (isFirst) return isLast ? "msg-brdrs" : "msg-brdrs-top";
  return isLast ? "msg-brdrs-bottom" : "";
}
