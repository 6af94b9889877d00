import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Text } from '@/components';
import { joinLabels } from '@/components/listItems/joinLabels';
import type { UnitSystems } from '@/constants/units';
import type { PickedProfileData } from '@/constants/user';
import { selectors } from '@/core/selectors';
import { PickerColumn } from '@/features/plan/PickerColumn';
import { useText } from '@/locales';
import type { SheetContentHandle } from '@/overlays/sheetContents';
import {
  findNearestOption,
  getUserProfileDataPickerInitialValue,
  getUserProfileDataPickerOptions,
  getUserProfileDataValueFromPickerValues,
  getWheelSteps,
} from './pickerColumns';
import { usePersonalData } from './usePersonalData';
import { usePersonalDataUpdate } from './usePersonalDataUpdate';

interface PersonalInformationPickerProps {
  ref?: Ref<SheetContentHandle>;
  type: PickedProfileData;
}

/** Wheels for one figure of the profile, such as the weight. It is saved when the sheet closes, if it has changed. */
export function PersonalInformationPicker(props: PersonalInformationPickerProps) {
  const unitSystem = useSelector(selectors.user.getUnitSystem);
  // With other units, the wheels start again: 70 kg must not become 70 lb.
  return <Wheels key={unitSystem} {...props} unitSystem={unitSystem} />;
}

function Wheels({ ref, type, unitSystem }: PersonalInformationPickerProps & { unitSystem: UnitSystems }) {
  const t = useText('personalInfo');
  const data = usePersonalData();
  const { updatePersonalData } = usePersonalDataUpdate();
  const [turned, setTurned] = useState<readonly string[]>();

  const columns = getUserProfileDataPickerOptions(type, unitSystem, data.weight || undefined);
  const steps = getWheelSteps(type, unitSystem);
  const initial = getUserProfileDataPickerInitialValue(type, data, unitSystem);
  const selection = turned ?? columns.map((options, index) => findNearestOption(options, initial[index]));

  useImperativeHandle(ref, () => ({
    save() {
      const isChanged = turned?.some((value, index) => value !== initial[index]);
      const figure = getUserProfileDataValueFromPickerValues(type, selection, unitSystem);
      if (isChanged && figure && figure !== data[type]) updatePersonalData({ [type]: figure });
    },
  }));

  return (
    <View style={styles.wheels}>
      {columns.map((options, column) =>
        options.length === 1 ? (
          <Text key={options[0]?.value} type="text_L" colorKey="primary75">
            {selection[column]}
          </Text>
        ) : (
          <PickerColumn
            key={options[0]?.value}
            label={joinLabels(t(type), steps[column])}
            options={options}
            selected={selection[column]}
            setSelected={(value) =>
              setTurned((last = selection) => last.map((held, index) => (index === column ? value : held)))
            }
          />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
