#include "team/recruit/pieces/PieceTables.h"

#include "cards/PlayerBase.h"

TABLE(ManageDismantleTBL)
TABLE(ManageDismantleExchangeTBL)
TABLE(DismantleExchangeLaunchTBL)
TABLE(ManagePieceAddTBL)

ManageDismantleData ManageDismantleTBL::ReadRow(const Row& row) {
  constexpr int kFirstGroup = 4, kGroup = 12;
  ManageDismantleData data{.cardKind = row.Int(0),
                           .enchant = std::max(row.Int(1), 0),
                           .rank = std::max(row.Int(2), 0),
                           .awake = row.Int(3) > 0};
  int cell = kFirstGroup;
  for (auto& yield : data.dismantlePD) {
    yield = {.itemUID = row.Int(cell),
             .minOverall = row.Int(cell + 1),
             .maxOverall = row.Int(cell + 2),
             .minPayment = row.Int(cell + 3),
             .maxPayment = std::ranges::max(row.Ints<3>(cell + 4, 3))};
    cell += kGroup;
  }
  return data;
}

const ManageDismantleData* ManageDismantleTBL::GetDismantleData(const PlayerBase& card) {
  int overall = card.GetOverall(CardStatus::MaskOf({StatusCategory::Base}));
  return GetDismantleData(card.cardKind(), card.playerEnchant, card.rank, card.IsAwakening(), overall);
}

const ManageDismantleData* ManageDismantleTBL::GetDismantleData(int kind, int enchant, int rank, bool awake,
                                                                int overall) {
  return FindRow([&](const ManageDismantleData& row) {
    bool isForCard = row.cardKind == kind && row.enchant == enchant && row.rank == rank && row.awake == awake;
    return isForCard && std::ranges::any_of(row.dismantlePD, [&](const auto& yield) {
             return yield.minOverall <= overall && overall <= yield.maxOverall;
           });
  });
}

int ManageDismantleTBL::GetDismantleItemUID(PieceGrade grade) {
  return Rows().empty() ? -1 : At(Rows().front().dismantlePD, grade).itemUID;
}

ManageDismantleExchangeData ManageDismantleExchangeTBL::ReadRow(const Row& row) {
  return {.uniqueID = row.Int(0),
          .type = row.Enum<PieceTargetType>(1),
          .viewNo = row.Int(2),
          .eventNo = row.Int(3),
          .allTimeNo = row.Int(4),
          .itemUID = row.Int(5),
          .pieceNeedCount = row.Ints<kPieceGrades>(6)};
}

static ManageDismantleExchangeTBL::Targets InOrder(ManageDismantleExchangeTBL::Targets targets) {
  std::ranges::stable_sort(targets, {}, &ManageDismantleExchangeData::viewNo);
  return targets;
}

ManageDismantleExchangeTBL::Targets ManageDismantleExchangeTBL::GetListData(PieceTargetType type) {
  return InOrder(FindRows(&ManageDismantleExchangeData::type, type));
}

ManageDismantleExchangeTBL::Targets ManageDismantleExchangeTBL::GetListData(PieceTargetType type, int allTimeNo) {
  return InOrder(FindRows([&](const auto& row) { return row.type == type && row.allTimeNo == allTimeNo; }));
}

ManageDismantleExchangeTBL::Targets ManageDismantleExchangeTBL::GetEventListData(PieceTargetType type, int eventNo) {
  return InOrder(FindRows([&](const auto& row) { return row.type == type && row.eventNo == eventNo; }));
}

DismantleExchangeLaunchData DismantleExchangeLaunchTBL::ReadRow(const Row& row) {
  return {.viewNo = row.Int(0), .indexNo = row.Int(1), .stringID = row.StringId(2)};
}

std::vector<DismantleExchangeLaunchData> DismantleExchangeLaunchTBL::GetData() {
  std::vector<DismantleExchangeLaunchData> groups = Rows();
  std::ranges::stable_sort(groups, {}, &DismantleExchangeLaunchData::viewNo);
  return groups;
}

ManagePieceAddData ManagePieceAddTBL::ReadRow(const Row& row) {
  return {.pieceAddValue = row.Int(0), .pieceAddCount = row.Int(1), .pieceAddCostCash = row.Int(2)};
}
