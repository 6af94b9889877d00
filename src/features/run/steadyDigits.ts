import { StyleSheet } from 'react-native';

/**
 * Gives all digits the same width, or a figure that changes every second would shake. Not for "--", which would be torn
 * apart.
 */
export const steadyDigits = (figure: string) => (/\d/.test(figure) ? styles.steady : undefined);

const styles = StyleSheet.create({ steady: { fontVariant: ['tabular-nums'] } });
