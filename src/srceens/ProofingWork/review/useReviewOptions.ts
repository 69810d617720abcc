import {
  postBasicDataListCondition,
  postBasicDataTree,
} from '@/services/infrastructurecenter/basicData';
import { getAmOrgRoots } from '@/services/permissioncenter/amOrg';
import { getAmUserAll } from '@/services/permissioncenter/amUser';
import { useLoad } from '@/utils/useLoad';

/** What can be chosen in a review. */
export const useReviewOptions = () => ({
  results: useLoad(postBasicDataListCondition, { groupCode: 'ProofingReviewResults' }),
  issueTypes: useLoad(postBasicDataTree, { groupCode: 'IssueType' }),
  departments: useLoad(getAmOrgRoots, {}),
  users: useLoad(getAmUserAll, {}),
});

export type ReviewOptions = ReturnType<typeof useReviewOptions>;
