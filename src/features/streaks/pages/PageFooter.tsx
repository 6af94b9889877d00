import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Button, ButtonTypes, Row, TDLFooter } from '@/components';
import { selectors } from '@/core/selectors';

interface PageButton {
  label: string;
  onPress: () => void;
}

/** The buttons of the page in sight. They wait while a goal is on its way to the server. */
export function PageFooter({ primary, secondary }: { primary: PageButton; secondary?: PageButton }) {
  const { loading } = useSelector(selectors.ui.getOnSync.streaks);
  return (
    <TDLFooter>
      <Row style={styles.buttons}>
        {secondary && (
          <Button
            {...secondary}
            type={ButtonTypes.TERTIARY}
            flex={1}
            disabled={loading}
            testID="button_secondary"
          />
        )}
        <Button {...primary} flex={1} isLoading={loading} testID="button_primary" />
      </Row>
    </TDLFooter>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 8 } });
