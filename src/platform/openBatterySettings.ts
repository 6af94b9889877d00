/** Only Android has such a list. */
export async function openBatterySettings() {}
