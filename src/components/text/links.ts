/** Only web pages and e-mail addresses. Any other address could run a script, or start something on the phone. */
export const isOpenable = (address: string) => /^(?:https?:\/\/|mailto:)[^\s]/i.test(address);

export interface LinkHandlers {
  /** Opens a page or an e-mail. */
  onLink: (address: string) => void;
  /** Called for an address that may not be opened, so that the screen can show an alert. */
  onBrokenLink: () => void;
}

export const followLink = (address: string, { onLink, onBrokenLink }: LinkHandlers) =>
  isOpenable(address) ? onLink(address) : onBrokenLink();
