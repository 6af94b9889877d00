import type { SourceReference } from '@/components';
import { makeSureThat } from '@/overlays/summarySources';

/** What the advice in the articles is based on. */
export const KnowledgeSourcesData: readonly SourceReference[] = [
  {
    findingsKey: 'aGoodWarmup',
    author: 'Fradkin AJ, Zazryn TR, Smoliga JM',
    publication: 'Journal of Strength and Conditioning Research, 2010, 24(1), 140–148',
    link: 'https://doi.org/10.1519/JSC.0b013e3181c643a0',
  },
  {
    findingsKey: 'noviceRunners',
    publication: 'Journal of Orthopaedic & Sports Physical Therapy, 2014, 44(10), 739–747',
    link: 'https://doi.org/10.2519/jospt.2014.5164',
  },
  {
    findingsKey: 'asYouLengthten',
    author: 'Esteve-Lanao J, Lucia A, de Koning JJ, Foster C',
    publication: 'PLoS ONE, 2008, 3(8), e2943',
    link: 'https://doi.org/10.1371/journal.pone.0002943',
  },
  makeSureThat,
  {
    findingsKey: 'oneOfTheMost',
    publication: 'Journal of Science and Medicine in Sport, 2019, 22(1), 106–111',
    link: 'https://doi.org/10.1016/j.jsams.2018.06.003',
  },
  {
    findingsKey: 'exerciseYourMental',
    publication: 'Sports Medicine, 2015, 45(7), 997–1015',
    link: 'https://doi.org/10.1007/s40279-015-0319-6',
  },
  { findingsKey: 'theHeartRate', link: 'https://doi.org/10.1016/S0735-1097(00)01054-8' },
  { findingsKey: 'youLlBe', link: 'https://doi.org/10.1136/bjsports-2020-102955' },
  { findingsKey: 'itsVeryImportant', link: 'https://doi.org/10.1249/MSS.0000000000000852' },
  { findingsKey: 'bootCampStyle', link: 'https://doi.org/10.1152/jappl.1999.86.5.1527' },
  { findingsKey: 'enduranceRunning', link: 'https://doi.org/10.1113/jphysiol.2007.143834' },
];
