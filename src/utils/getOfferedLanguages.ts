import { languages } from '@/constants/languages';
import { locale } from '@/locales';

/** Those that the app speaks, in the order shown. */
export const getOfferedLanguages = () => Object.values(languages).filter(({ id }) => locale.hasCatalogue(id));
