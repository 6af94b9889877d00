import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { CellWrapper, Icon, IconChevronRight, PressableVibration, Text } from '@/components';
import { Picture } from '@/components/images';
import { languages } from '@/constants/languages';
import { useText } from '@/locales';
import { SheetFrame, type SheetFrameHandle } from '@/overlays/SheetFrame';

type Language = (typeof languages)[keyof typeof languages];

interface LanguagesSheetProps {
  showing: boolean;
  onChangeLanguage: (language: Language) => void;
  /** Called when the sheet has closed, whether or not a language was chosen. */
  onHidden: () => void;
}

export function LanguagesSheet({ showing, ...props }: LanguagesSheetProps) {
  return showing && <OpenSheet {...props} />;
}

function OpenSheet({ onChangeLanguage, onHidden }: Omit<LanguagesSheetProps, 'showing'>) {
  const t = useText('settings');
  const frame = useRef<SheetFrameHandle>(null);
  const close = () => {
    if (!frame.current?.close()) onHidden();
  };
  return (
    <SheetFrame ref={frame} label={t('language')} onClose={close} onClosed={onHidden} onPull={() => {}}>
      <CellWrapper
        withoutBackground
        data={Object.values(languages)}
        keyExtractor={({ id }) => id}
        renderCell={(language) => (
          <PressableVibration
            aria-label={language.title}
            onPress={() => {
              close();
              onChangeLanguage(language);
            }}
            testID={`button_chooseLanguage_${language.id}`}
            style={styles.row}
          >
            <Picture image={language.Flag} style={styles.flag} />
            <Text style={styles.title}>{language.title}</Text>
            <Icon icon={IconChevronRight} color="grey50" edge="right" />
          </PressableVibration>
        )}
      />
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  row: { height: 48, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, gap: 16 },
  flag: { width: 30, borderRadius: 4 },
  title: { flex: 1 },
});
