import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CellWrapper,
  ControlListItem,
  ControlListItemTypes,
  MenuListItem,
  Spacer,
  TDLSeparator,
  Text,
} from '@/components';
import { BottomModalListItem, type BottomModalOption, type SheetOptions } from './BottomModal';
import { translateText } from './translateText';

interface PlainBottomModalContentProps extends SheetOptions {
  onMenuPress: (key: BottomModalOption['key']) => void;
  onControlPress: (key: BottomModalOption['key']) => void;
}

/** A list to choose from. */
export function PlainBottomModalContent({
  header,
  title,
  body,
  options = [],
  listItemType,
  controlItemSelectedKey,
  onMenuPress,
  onControlPress,
}: PlainBottomModalContentProps) {
  const [selectedKey, setSelectedKey] = useState(controlItemSelectedKey);
  const isChoice = listItemType === BottomModalListItem.CONTROL;

  const renderOption = ({ key, label }: BottomModalOption) => {
    const testID = `button_bottomModalOption_${key}`;
    if (!isChoice) return <MenuListItem title={label} onPress={() => onMenuPress(key)} testID={testID} />;
    return (
      <ControlListItem
        type={ControlListItemTypes.RADIO}
        title={label}
        isActive={key === selectedKey}
        onPress={() => {
          setSelectedKey(key);
          onControlPress(key);
        }}
        testID={testID}
      />
    );
  };

  return (
    <View>
      {title && (
        <Text type="text_M_Em" role="heading" aria-level={header ? 2 : 1} style={styles.title}>
          {translateText(title)}
        </Text>
      )}
      {title && body && <Spacer h={8} />}
      {body && (
        <Text type="text_S" colorKey="grey75" style={styles.body}>
          {translateText(body)}
        </Text>
      )}
      {options.length > 0 && (
        <View role={isChoice ? 'radiogroup' : undefined} style={isChoice ? styles.choices : styles.menu}>
          <CellWrapper
            withoutBackground
            data={options}
            keyExtractor={({ key }) => String(key)}
            renderCell={renderOption}
          />
          {!isChoice && <TDLSeparator />}
        </View>
      )}
      <Spacer h={16} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 16, marginHorizontal: 16 },
  body: { marginHorizontal: 16 },
  menu: { marginTop: 24 },
  choices: { marginTop: 32 },
});
