/** The first word is the first name, and all others are the last name: "María", "García López". */
export function splitUserName(name = '') {
  const [firstName = '', ...rest] = name.trim().split(/\s+/);
  return [firstName, rest.join(' ')].filter(Boolean);
}
