import type { Ref } from 'react';
import { useDispatch } from 'react-redux';
import {
  CustomBottomSheet,
  type CustomBottomSheetHandle,
  SourceCard,
  type SourceReference,
  Spacer,
} from '@/components';
import { actions } from '@/core/actions';
import { useText } from '@/locales';

interface SourcesSheetProps {
  ref?: Ref<CustomBottomSheetHandle>;
  entries: readonly SourceReference[];
  /** What is kept free below the last card. */
  footerSize?: number;
}

/** What the app's advice is based on. The screen that offers it draws it and opens it. */
export function SourcesSheet({ ref, entries, footerSize = 0 }: SourcesSheetProps) {
  const t = useText('knowledge');
  const dispatch = useDispatch();
  const openLink = (address?: string) => dispatch(actions.network.openBrowser(address));
  return (
    <CustomBottomSheet ref={ref} title={t('sources')} dontCalculateHeight>
      <Spacer h={16} />
      {entries.map((entry) => (
        <SourceCard key={`Source_${entry.link}`} entry={entry} onLink={openLink} onBrokenLink={openLink} />
      ))}
      <Spacer h={footerSize} />
    </CustomBottomSheet>
  );
}
