import { StyleSheet } from 'react-native';

/** Digits of one width: the others would shake with each second. The dashes in place of a figure stay together. */
export const steadyDigits = (figure: string) => (/\d/.test(figure) ? styles.steady : undefined);

const styles = StyleSheet.create({ steady: { fontVariant: ['tabular-nums'] } });
