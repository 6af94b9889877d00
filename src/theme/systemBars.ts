/** The room that layouts leave for Android's navigation bar: a little more than it takes, within bounds. */
export const calculateNavHeight = (screen: {
  screenHeight: number;
  height: number;
  statusBarHeight: number;
}) => Math.min(Math.max(screen.screenHeight - screen.height - screen.statusBarHeight + 8, 12) * 1.2, 44);

interface Device {
  isIOS: boolean;
  hasNotch: boolean;
  model: string;
  statusBarHeight: number;
  navHeight: number;
}

const modelsWithTallNotch = ['iPhone 14 Pro', 'iPhone 14 Pro Max'];

/** The room kept above content for the status bar. */
export function calculateHeaders({ isIOS, hasNotch, model, statusBarHeight }: Device) {
  if (!isIOS) {
    return hasNotch
      ? { main: statusBarHeight + 10, inner: statusBarHeight + 8 }
      : { main: statusBarHeight + 8, inner: statusBarHeight + 6 };
  }
  if (!hasNotch) return { main: 30, inner: 30 };
  return modelsWithTallNotch.includes(model) ? { main: 58, inner: 54 } : { main: 54, inner: 50 };
}

/** The room kept below content for the home indicator or the navigation bar. */
export function calculateFooters({ isIOS, hasNotch, navHeight }: Device) {
  if (!isIOS) return { footer: 20 + navHeight, footerSmall: 16 + navHeight };
  return hasNotch ? { footer: 50, footerSmall: 28 } : { footer: 16, footerSmall: 16 };
}
