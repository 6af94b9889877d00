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
  /** How many points are kept free below the last card. */
  footerSize?: number;
}

/** The sources of the app's advice. A screen that shows them draws this sheet, and opens it by its ref. */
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
