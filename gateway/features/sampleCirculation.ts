import { groupBy, sumBy } from 'es-toolkit';

import type { PagedQuery } from '@/services/types';
import type {
  SampleCirculateDetail,
  SampleCirculateRecord,
  SampleHolding,
  SampleLendLine,
  SamplePersonKind,
  SamplePlace,
  SampleReturnBySkuLine,
  SampleReturnLine,
  SampleStockPlace,
  SampleSublendBySkuLine,
  SampleSublendLine,
  ScannedSample,
} from '@/services/warehousecenter/sampleCirculate';
import type { SampleStock } from '@/services/warehousecenter/sampleInventory';

import { customers, suppliers } from '../data/partners';
import { brand, colleagues, type User } from '../data/people';
import { id, now } from '../data/sample';
import {
  garments,
  hasCodeOf,
  logEntry,
  placeName,
  type GarmentRecord,
  type Garments,
  type GarmentStock,
} from '../data/sampleGarments';
import { warehouses } from '../data/warehouses';
import { pagedList } from '../pagedList';
import { refuse, type Call, type Feature } from '../platform';
import { found } from '../records';

const [inStock, lent, passedOn, returned] = [0, 1, 2, 3];
const stateNames = ['在库', '待归还', '已转借', '已归还'];

const isOut = ({ status }: GarmentRecord) => status === lent || status === passedOn;

type Place = Partial<Pick<SamplePlace, 'warehouseId' | 'location'>>;

const isIn = (one: Place, other: Place) =>
  one.warehouseId === other.warehouseId && (one.location ?? null) === (other.location ?? null);

const toPlace = ({ garment, quantity, ...place }: GarmentStock): SampleStockPlace => ({
  ...place,
  templateTypeId: garment.templateTypeId,
  templateTypeName: garment.templateTypeName,
  availableQuantity: quantity,
});

/** Sample garments: who has which, lending and returning. */
export const sampleCirculation: Feature = ({ data }) => {
  const garmentsOf = (user: User): Garments =>
    user.tenant === brand ? data(garments) : { stock: [], records: [] };

  const peopleOf = (user: User): Record<SamplePersonKind, Named[]> => ({
    1: colleagues(data, user).map((member) => ({ id: member.id, name: member.nickName })),
    2: data(customers).map((customer) => ({ id: customer.id, name: customer.customerName })),
    3: data(suppliers).map((supplier) => ({ id: supplier.id, name: supplier.supplierName })),
  });
  /** Who gets a garment: the kind says among whom to look. */
  const personOf = (user: User, kind: SamplePersonKind, personId: string) =>
    found(peopleOf(user)[kind] ?? [], personId, '借还人');

  function placeOf({ warehouseId, location = null }: Place): SamplePlace {
    const { name, status, locations } = found(data(warehouses), warehouseId, '仓库');
    if (status !== 1) refuse(400, `${name}，请更换归还仓位`);
    const isKnown = locations?.some((known) => known.name === location);
    if (location && !isKnown) refuse(400, `货位${location}不存在`);
    return { warehouseId: warehouseId!, warehouseName: name, location };
  }

  function note(
    record: GarmentRecord,
    user: User,
    ...entry: [4 | 5 | 6, string, remark?: string | null]
  ) {
    const [type, where, remark] = entry;
    record.logs.unshift(logEntry(type, user.nickName, now(), where, remark));
    record.lastModifierName = user.nickName;
    record.lastModificationTime = now();
  }

  function newRecord({ records }: Garments, stock: GarmentStock, { nickName }: User) {
    const { quantity: _, garment, ...place } = stock;
    const record: GarmentRecord = {
      ...garment,
      ...place,
      id: id('circulation', records.length),
      status: inStock,
      warehouseStatus: 1,
      quantity: 1,
      lengUserId: null,
      lengUserName: null,
      lengTime: null,
      creatorName: nickName,
      creationTime: now(),
      lastModifierName: null,
      lastModificationTime: null,
      logs: records.find((one) => garment.uniqueCode && hasCodeOf(one, garment))?.logs ?? [],
    };
    records.unshift(record);
    return record;
  }

  /** Lends all lines, or none of them if one can't be lent. */
  function lend(user: User, lines: SampleLendLine[]) {
    const all = garmentsOf(user);
    const steps = lines.map((line) => {
      const stock = all.stock.find(
        (one) =>
          hasCodeOf(one.garment, line) &&
          one.garment.templateTypeId === line.templateTypeId &&
          isIn(one, line),
      );
      if (!Number.isInteger(line.quantity) || line.quantity < 1) refuse(400, '借出数量不正确');
      return { line, stock, holder: personOf(user, line.lengUserType, line.lengUserId) };
    });
    for (const { line, stock } of steps) {
      const wanted = sumBy(
        steps.filter((step) => step.stock === stock),
        (step) => step.line.quantity,
      );
      if (!stock || stock.quantity < wanted) refuse(400, `${line.sampleCode}库存不足`);
    }
    for (const { line, stock, holder } of steps) {
      stock!.quantity -= line.quantity;
      for (let i = 0; i < line.quantity; i += 1) {
        const waiting = all.records.find(
          (one) => one.status === inStock && hasCodeOf(one, line) && isIn(one, stock!),
        );
        const record = waiting ?? newRecord(all, stock!, user);
        hand(record, lent, holder);
        note(record, user, 4, holder.name, line.remark);
      }
    }
  }

  const hand = (record: GarmentRecord, status: number, { id: lengUserId, name }: Named) =>
    Object.assign(record, { status, lengUserId, lengUserName: name, lengTime: now() });

  type Return = Place & Pick<SampleReturnLine, 'returnedUserId' | 'remark'>;

  function takeBack(user: User, lines: [GarmentRecord[], Return][]) {
    const { stock } = garmentsOf(user);
    // The app doesn't know the kind of a garment's holder, and calls them all staff.
    const people = Object.values(peopleOf(user)).flat();
    const steps = lines.map(([records, line]) => {
      found(people, line.returnedUserId, '借还人');
      if (!records.every(isOut)) refuse(400, '样衣不在借出状态，请刷新后重试');
      return { records, place: placeOf(line), remark: line.remark };
    });
    for (const { records, place, remark } of steps) {
      for (const record of records) {
        const shelves = stock.filter(
          ({ garment }) =>
            hasCodeOf(garment, record) && garment.templateTypeId === record.templateTypeId,
        );
        const shelf = record.uniqueCode ? shelves[0] : shelves.find((one) => isIn(one, place));
        if (shelf) Object.assign(shelf, place, { quantity: shelf.quantity + 1 });
        else stock.push({ garment: shelves[0].garment, ...place, quantity: 1 });
        Object.assign(record, place, { status: returned, warehouseStatus: 1 });
        note(record, user, 6, placeName(place), remark);
      }
    }
  }

  type Sublend = Pick<SampleSublendLine, 'lengingUserId' | 'lengingUserType' | 'remark'>;

  function passOn(user: User, lines: [GarmentRecord[], Sublend][]) {
    const steps = lines.map(([records, line]) => {
      const holder = personOf(user, line.lengingUserType, line.lengingUserId);
      if (!records.every(isOut)) refuse(400, '样衣不在借出状态，请刷新后重试');
      if (records.some(({ lengUserId }) => lengUserId === holder.id)) {
        refuse(400, `${holder.name}已持有该样衣`);
      }
      return { records, holder, remark: line.remark };
    });
    for (const { records, holder, remark } of steps) {
      for (const record of records) {
        hand(record, passedOn, holder);
        note(record, user, 5, holder.name, remark);
      }
    }
  }

  /** Each line with its records, none of them twice. A quantity, if it is given, has to fit them. */
  function byIds<Line extends Pick<SampleReturnLine, 'ids' | 'quantity'>>(
    user: User,
    lines: Line[],
  ): [GarmentRecord[], Line][] {
    const ids = lines.flatMap((line) => line.ids);
    const fits = lines.every(({ ids: own, quantity = own.length }) => quantity === own.length);
    if (ids.length === 0 || !fits || new Set(ids).size < ids.length) refuse(400, '数量不正确');
    const { records } = garmentsOf(user);
    return lines.map((line) => [line.ids.map((one) => found(records, one, '借还记录')), line]);
  }

  /** The same for single pieces that were told by their codes. */
  const byCodes = <Line extends SampleReturnBySkuLine | SampleSublendBySkuLine>(
    user: User,
    lines: Line[],
  ) =>
    lines.map((line): [GarmentRecord[], Line] => {
      const record = garmentsOf(user).records.find((one) => isOut(one) && hasCodeOf(one, line));
      return [[record ?? refuse(404, '样衣未借出，请刷新后重试')], line];
    });

  return {
    'GET /api/warehousecenter/sample-circulate/by-bar-code': ({
      user,
      query: { barCode },
    }): ScannedSample | null => {
      const { stock, records } = garmentsOf(user);
      const piece = stock.find(({ garment }) => barCode && garment.uniqueCode === barCode);
      if (!piece) return skuOf(stock, barCode);
      const record = records.find(({ uniqueCode }) => uniqueCode === barCode);
      const { quantity: _, garment, ...place } = piece;
      // A piece that is back can be lent again, whatever its last record says.
      const away = record && isOut(record) ? record : null;
      const status = away?.status ?? inStock;
      return {
        ...garment,
        ...place,
        status,
        statusDesc: stateNames[status],
        warehouseStatus: away?.warehouseStatus ?? 1,
        lengUserId: away && away.lengUserId,
        lengUserName: away && away.lengUserName,
        inventorys: away ? [] : [toPlace(piece)],
        logs: record?.logs,
      };
    },
    'GET /api/warehousecenter/sample-circulate/<id>': ({ user, params }): SampleCirculateDetail => {
      const { stock, records } = garmentsOf(user);
      const record = found(records, params.id, '借还记录');
      const shelves = stock.filter(
        ({ garment, quantity }) => quantity > 0 && hasCodeOf(garment, record),
      );
      return { ...record, inventorys: shelves.map(toPlace) };
    },
    'GET /api/warehousecenter/sample-circulate/log-by-sku-code': ({
      user,
      query: { skuCode },
    }): SampleCirculateRecord[] =>
      garmentsOf(user).records.filter((one) => one.skuCode === skuCode && one.status !== inStock),

    'POST /api/warehousecenter/sample-circulate/get-paged': ({ user, body }: Call<PagedQuery>) =>
      pagedList<SampleCirculateRecord>(garmentsOf(user).records, body),
    'POST /api/warehousecenter/sample-inventory/get-select-paged': ({
      user,
      body,
    }: Call<PagedQuery>) =>
      pagedList(
        garmentsOf(user)
          .stock.filter(({ garment, quantity }) => !garment.uniqueCode && quantity > 0)
          .map((shelf): SampleStock => ({ ...shelf.garment, ...toPlace(shelf) })),
        body,
      ),
    'POST /api/warehousecenter/sample-circulate/get-select-leng-paged': ({
      user,
      body,
    }: Call<PagedQuery>) =>
      pagedList(holdingsOf(garmentsOf(user).records.filter(isOut)), body, {
        skuCode: ({ skuCode, uniqueCode }, code) => [skuCode, uniqueCode].includes(String(code)),
      }),

    'POST /api/warehousecenter/sample-circulate/batch-lend': ({
      user,
      body,
    }: Call<SampleLendLine[]>) => lend(user, body),
    'POST /api/warehousecenter/sample-circulate/batch-returned': ({
      user,
      body,
    }: Call<SampleReturnLine[]>) => takeBack(user, byIds(user, body)),
    'POST /api/warehousecenter/sample-circulate/batch-lending': ({
      user,
      body,
    }: Call<SampleSublendLine[]>) => passOn(user, byIds(user, body)),
    'POST /api/warehousecenter/sample-circulate/batch-returned-by-sku-code': ({
      user,
      body,
    }: Call<SampleReturnBySkuLine[]>) => takeBack(user, byCodes(user, body)),
    'POST /api/warehousecenter/sample-circulate/batch-lending-by-sku-code': ({
      user,
      body,
    }: Call<SampleSublendBySkuLine[]>) => passOn(user, byCodes(user, body)),
  };
};

type Named = { id: string; name: string };

/** What is known of a counted SKU, and where it lies. */
function skuOf(stock: GarmentStock[], skuCode: string): ScannedSample | null {
  const shelves = stock.filter((one) => hasCodeOf(one.garment, { skuCode }));
  if (shelves.length === 0) return null;
  return {
    ...shelves[0].garment,
    inventorys: shelves.filter(({ quantity }) => quantity > 0).map(toPlace),
  };
}

/** What each person has of each garment. */
function holdingsOf(records: GarmentRecord[]): SampleHolding[] {
  const holdings = groupBy(records, (one) =>
    [
      one.skuCode,
      one.uniqueCode,
      one.templateTypeId,
      one.warehouseId,
      one.location,
      one.lengUserId,
    ].join(),
  );
  return Object.values(holdings).map((pieces) => {
    const { id: _, logs: __, ...holding } = pieces[0];
    return { ...holding, ids: pieces.map((piece) => piece.id), quantity: pieces.length };
  });
}
