import Animated, { css } from 'react-native-reanimated';
import { Picture, TarvoLogo } from '@/components/images';
import { isSmallHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';

/** The logo. It disappears while somebody types, to make room. */
export const LandingLogo = ({ showing }: { showing: boolean }) => (
  <Animated.View aria-hidden={!showing} style={[styles.logo, showing ? styles.shown : styles.hidden]}>
    <Picture image={TarvoLogo} label="Tarvo" style={{ height: logoHeight }} />
  </Animated.View>
);

const logoHeight = 31;

const styles = css.create({
  logo: {
    position: 'absolute',
    // On a low screen the picture below reaches higher up, so the logo moves up, too.
    top: theme.headers.inner + (isSmallHeight ? -4 : 24),
    alignSelf: 'center',
    overflow: 'hidden',
    transitionProperty: ['opacity', 'transform', 'height'],
  },
  shown: { height: logoHeight, opacity: 1, transform: [{ translateY: 0 }], transitionDuration: 300 },
  hidden: { height: 0, opacity: 0, transform: [{ translateY: -25 }], transitionDuration: 200 },
});
