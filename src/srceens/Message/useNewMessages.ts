/** A push tells a phone about new messages. */
export function useNewMessages(): void {}
