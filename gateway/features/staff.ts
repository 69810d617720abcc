import type { Organisation } from '@/services/permissioncenter/amOrg';
import type { postAmUserQueryList, StaffMember, User } from '@/services/permissioncenter/amUser';
import type { GroupMember, StaffOption } from '@/services/permissioncenter/amVirtualOrg';
import type { Option } from '@/services/types';

import { colleagues, type User as Person } from '../data/people';
import { id } from '../data/sample';
import { pagedList } from '../pagedList';
import type { Call, Feature, Sent } from '../platform';

/** Who does which step of a sample, by job title. */
const staffGroups: Record<string, string> = {
  MaterialDeveloper: '面辅料开发',
  VersionDivision: '版师',
  MarkCarrier: '裁剪师',
  PatternPeople: '版师',
  Cutter: '裁剪师',
  SampleDresser: '样衣师',
};

/** The people, departments and groups of the user's tenant. */
export const staff: Feature = ({ data }) => {
  const inspectors = (user: Person) =>
    colleagues(data, user).filter(({ postion }) => postion.startsWith('质检'));

  return {
    'GET /api/permissioncenter/am-user/all': ({ user }): User[] =>
      colleagues(data, user).map(({ id, nickName, headImgUrl, isEnabled }) => ({
        id,
        nickName,
        headImgUrl,
        isEnabled,
      })),
    'GET /api/permissioncenter/am-user/user-select': ({ user }): Option[] =>
      colleagues(data, user).map(({ id, nickName }) => ({ value: id, label: nickName })),
    'POST /api/permissioncenter/am-user/query-list': ({
      user,
      body,
    }: Call<Sent<typeof postAmUserQueryList>>) => {
      const members = colleagues(data, user).filter(({ isEnabled }) => isEnabled);
      const rows = members.map(({ id, nickName, headImgUrl, phone, postion }): StaffMember => ({
        id,
        nickName,
        headImgUrl,
        phone,
        postion,
      }));
      return pagedList(rows, body, {
        keyword: ({ nickName, phone }, text) => `${nickName} ${phone}`.includes(String(text)),
      });
    },

    'GET /api/permissioncenter/am-org/roots': ({ user }): Organisation[] => {
      const names = new Set(colleagues(data, user).map(({ orgList }) => orgList));
      return [...names].map((orgName) => ({ id: id('department', orgName), orgName }));
    },
    'GET /api/permissioncenter/am-virtual-org/by-group': ({ user }): Option[] =>
      inspectors(user).length > 0 ? [{ value: id('group', '质检组'), label: '质检组' }] : [],
    'GET /api/permissioncenter/am-virtual-org/user-by-group': ({ user }): GroupMember[] =>
      inspectors(user).map(({ id, nickName, isEnabled }) => ({
        value: id,
        label: nickName,
        isEnabled,
      })),
    'GET /api/permissioncenter/am-virtual-org/user-select-group-code': ({
      user,
      query,
    }): StaffOption[] =>
      colleagues(data, user)
        .filter(({ postion }) => postion === staffGroups[query.code])
        .map((member) => ({
          value: member.id,
          label: member.nickName,
          userName: member.nickName,
        })),
  };
};
