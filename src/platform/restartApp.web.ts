/** At the first page: the present one may be what broke. */
export const restartApp = () => window.location.replace('/');
