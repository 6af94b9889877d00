import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '@/analytics/Analytics';
import { AlertText, Button } from '@/components';
import { AppIcon } from '@/components/images/AppIcon';
import { useText } from '@/locales';
import { restartApp } from '@/platform/restartApp';
import { splash } from '@/platform/splash';

type Props = PropsWithChildren<{
  /**
   * Called if the app breaks before it could be used. The next start waits for it, and may then do without some of what
   * is stored.
   */
  onFailedStart: () => Promise<void>;
  onGoodStart: () => Promise<void>;
}>;

/**
 * Milliseconds. An app that has run for so long could start with what was stored. If it breaks later, that isn't the
 * reason.
 */
const timeToStand = 10_000;

/** An app that breaks says so, and offers to start again. */
export class RootBoundary extends Component<Props, { isBroken: boolean }> {
  override state = { isBroken: false };
  private timer?: ReturnType<typeof setTimeout>;
  private noted?: Promise<void>;

  static getDerivedStateFromError = () => ({ isBroken: true });

  override componentDidMount() {
    this.timer = setTimeout(() => {
      this.timer = undefined;
      this.props.onGoodStart().catch(Analytics.maybeReportException);
    }, timeToStand);
  }

  override componentDidCatch(error: unknown) {
    Analytics.maybeReportException(error);
    splash.hide();
    if (!this.timer) return;
    clearTimeout(this.timer);
    this.noted = this.props.onFailedStart().catch(Analytics.maybeReportException);
  }

  private startAgain = async () => {
    await this.noted;
    restartApp();
  };

  override render() {
    return this.state.isBroken ? <BrokenApp onRetry={this.startAgain} /> : this.props.children;
  }
}

function BrokenApp({ onRetry }: { onRetry: () => void }) {
  const t = useText();
  return (
    <View style={styles.page}>
      <AppIcon size={90} />
      <AlertText type="title_S" center>
        {t('exceptions:somethingWentWrong')}
      </AlertText>
      <Button label={t('tryAgain')} onPress={onRetry} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  button: { alignSelf: 'stretch' },
});
