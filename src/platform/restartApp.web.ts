/** Opens the first page, since the present one may be what doesn't work. */
export const restartApp = () => window.location.replace('/');
