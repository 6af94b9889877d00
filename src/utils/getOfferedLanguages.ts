import { languages } from '@/constants/languages';
import { locale } from '@/locales';

/** The languages that the app speaks, in the order in which they are shown. */
export const getOfferedLanguages = () => Object.values(languages).filter(({ id }) => locale.hasCatalogue(id));
