import type { SourceReference } from '@/components/cards/SourceCard';

/** The Learn tab names this source, too. */
export const makeSureThat: SourceReference = {
  findingsKey: 'makeSureThat',
  author: 'Nielsen RØ, Nohr EA, Rasmussen S, Sørensen H',
  publication: 'International Journal of Sports Physical Therapy, 2013, 8(2), 172–179',
  link: 'https://pubmed.ncbi.nlm.nih.gov/23593555/',
};

/** What the summary of the first questionnaire is based on. */
export const SummarySourceData: readonly SourceReference[] = [
  makeSureThat,
  {
    findingsKey: 'calculatingBMIusingMetric',
    author: 'Centers for Disease Control and Prevention',
    link: 'https://www.cdc.gov/nccdphp/dnpao/growthcharts/training/bmiage/page5_1.html',
  },
  {
    findingsKey: 'indicesOfRegular',
    author: 'Keys A, Fidanza F, Karvonen MJ, Kimura N, Taylor HL',
    publication: 'Journal of Chronic Diseases, 1972, 25(6–7), 329–343',
    link: 'https://doi.org/10.1016/0021-9681(72)90027-6',
  },
  {
    findingsKey: 'aboutAdult',
    author: 'Centers for Disease Control and Prevention',
    link: 'https://www.cdc.gov/healthyweight/assessing/bmi/adult_bmi/index.html',
  },
  {
    findingsKey: 'aNewPredictive',
    author: 'Mifflin MD, St Jeor ST, Hill LA, Scott BJ, Daugherty SA, Koh YO',
    publication: 'The American Journal of Clinical Nutrition, 1990, 51(2), 241–247',
    link: 'https://doi.org/10.1093/ajcn/51.2.241',
  },
  {
    findingsKey: 'assessEnergy',
    author: 'Bendavid I, Lobo DN, Barazzoni R, Cederholm T, Coëffier M, de van der Schueren M, et al.',
    publication: 'Clinical Nutrition, 2021, 40(3), 690–701',
    link: 'https://doi.org/10.1016/j.clnu.2020.11.012',
  },
  {
    findingsKey: 'differentMechs',
    author: 'Masuo K, Rakugi H, Ogihara T, Lambert GW',
    link: 'https://doi.org/10.1038/hr.2011.134',
  },
];
