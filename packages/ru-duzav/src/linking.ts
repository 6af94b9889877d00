const number = '(?:1?\\d{1,2}|2[0-4]\\d|25[0-5])';
const privateNetwork = '(?:10|127|169\\.254|192\\.168|172\\.(?:1[6-9]|2\\d|3[01]))\\.';
const publicIp = [
  `(?!${privateNetwork})(?:[1-9]\\d?|1\\d\\d|2[01]\\d|22[0-3])`,
  number,
  number,
  '(?:[1-9]\\d?|1\\d\\d|2[0-4]\\d|25[0-4])',
].join('\\.');

const letter = 'a-z\\u00a1-\\uffff';
const label = `[${letter}\\d](?:[${letter}\\d_-]{0,62}[${letter}\\d])?`;
const domain = `(?:${label}\\.)+[${letter}]{2,}\\.?`;

const beginning = /^(?:(?:https?|ftp):)?\/\//i;
/** The host begins the address or follows the "@" that ends the user's name. */
const host = new RegExp(`(?:^|.@)(?:${publicIp}|${domain})(?::\\d{2,5})?(?:[/?#]|$)`, 'i');

/** True for a full address of a public host. "localhost" and private networks, such as 192.168.1.1, are not public. */
export const isUrl = (text: string) =>
  beginning.test(text) && !/\s/.test(text) && host.test(text.replace(beginning, ''));
