import type {
  postResearchArchivePageQueryResearchArchive,
  ResearchArchiveDetail,
  ResearchArchiveProcess,
} from '@/services/developecenter/researchArchive';

import { archiveDetail, archivesOf, processesOf } from '../data/sampleArchives';
import { pagedList } from '../pagedList';
import type { Call, Feature, Sent } from '../platform';
import { found } from '../records';

/** The archive of samples. */
export const samples: Feature = ({ data }) => {
  const find = ({ user }: Call, archiveId: string) =>
    found(archivesOf(data, user), archiveId, '样衣档案');

  return {
    'POST /api/developecenter/research-archive/page-query-research-archive': ({
      user,
      body,
    }: Call<Sent<typeof postResearchArchivePageQueryResearchArchive>>) =>
      pagedList(archivesOf(data, user), body),
    'GET /api/developecenter/research-archive/<id>/research-archive-detail': (
      call: Call,
    ): ResearchArchiveDetail => archiveDetail(find(call, call.params.id)),
    'GET /api/developecenter/research-archive/process-list/<researchArchiveId>': (
      call: Call,
    ): { processList: ResearchArchiveProcess[] } => ({
      processList: processesOf(data, find(call, call.params.researchArchiveId)),
    }),
  };
};
