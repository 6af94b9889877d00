/** The first word is the first name, and all the rest the last name: "María García López" loses nothing. */
export function splitUserName(name = '') {
  const [firstName = '', ...rest] = name.trim().split(/\s+/);
  return [firstName, rest.join(' ')].filter(Boolean);
}
