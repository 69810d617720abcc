import { proofingOrders } from '../data/proofingOrders';
import type { Feature } from '../platform';

const cancelled = 17;
const sampleDone = 15;

/** The figures of the report page, which is a web app beside this one. */
export const reports: Feature = ({ data }) => ({
  'GET /api/reportcenter/proofing-overview': () => {
    const start = Date.now() - 30 * 86_400_000;
    const recent = data(proofingOrders).filter(
      ({ creationTime, proofingState }) =>
        Date.parse(creationTime) > start && proofingState !== cancelled,
    );
    const countBy = (field: 'proofingStateValue' | 'designer') => {
      const names = [...new Set(recent.map((order) => order[field]))];
      return names
        .map((name) => ({ name, total: recent.filter((order) => order[field] === name).length }))
        .sort((a, b) => b.total - a.total);
    };
    const done = recent.filter(({ proofingState }) => (proofingState ?? 0) >= sampleDone).length;
    return {
      total: recent.length,
      running: recent.length - done,
      done,
      steps: countBy('proofingStateValue'),
      designers: countBy('designer'),
    };
  },
});
