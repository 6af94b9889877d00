import { type Ref, useEffect, useRef, useState } from 'react';
import { type BottomModalOptions, BottomModalTypes, setSheetHost } from './BottomModal';
import { createSheetService, type ShownSheet } from './createSheetService';
import { DefaultBottomModalContent } from './DefaultBottomModalContent';
import { PlainBottomModalContent } from './PlainBottomModalContent';
import { SheetFrame, type SheetFrameHandle } from './SheetFrame';
import { SheetHeader } from './SheetHeader';
import {
  BottomModalSpecialContentTypes,
  type ContentProps,
  type SheetContentHandle,
  type SheetContents,
} from './sheetContents';
import { translateText } from './translateText';

/** Draws the sheets of `BottomModal`. `contents` are the pickers, which belong to the features. */
export function BottomModalView({ contents = {} }: { contents?: SheetContents }) {
  const frame = useRef<SheetFrameHandle>(null);
  const picker = useRef<SheetContentHandle>(null);
  const [sheet, draw] = useState<ShownSheet>();
  const [service] = useState(() =>
    createSheetService({
      draw,
      slideOut: () => frame.current?.close() ?? false,
      savePicker: () => picker.current?.save(),
    }),
  );
  useEffect(() => {
    setSheetHost(service.host);
    return () => setSheetHost(undefined);
  }, [service]);

  if (!sheet) return null;
  const { id, options, isLoading } = sheet;
  return (
    <SheetFrame
      key={sheet.frame}
      ref={frame}
      label={getLabel(options)}
      onClose={service.pressClose}
      onClosed={() => service.handleClosed(sheet.frame)}
      onPull={service.handlePull}
      hasCloseButton={options.showCloseIcon ?? true}
      hasWheels={options.specialTopContentType === BottomModalSpecialContentTypes.PERSONAL_INFORMATION_PICKER}
    >
      <SheetHeader {...options} onClose={service.pressClose} />
      {options.specialTopContentType &&
        drawPicker(contents, options.specialTopContentType, options.specialContentProps ?? {}, picker)}
      {options.type === BottomModalTypes.PLAIN ? (
        <PlainBottomModalContent
          key={id}
          {...options}
          onMenuPress={service.chooseMenuItem}
          onControlPress={service.chooseControlItem}
        />
      ) : (
        <DefaultBottomModalContent
          key={id}
          {...options}
          isLoading={isLoading}
          onPrimaryPress={service.pressPrimary}
          onSecondaryPress={service.pressSecondary}
        />
      )}
    </SheetFrame>
  );
}

const getLabel = ({ header, label, title, titleArguments }: BottomModalOptions) => {
  const name = header ?? label;
  return name ? translateText(name) : title && translateText(title, titleArguments);
};

const drawPicker = <Type extends BottomModalSpecialContentTypes>(
  contents: SheetContents,
  type: Type,
  props: ContentProps[Type],
  ref: Ref<SheetContentHandle>,
) => contents[type]?.({ ...props, ref });
