/*
 * Reads the cost and lesson tables for created players and answers look-ups in them. Step prices
 * are kept twice: as rows, which `GetTotalValue` adds up, and in a map for pitchers and one for
 * fielders, where `GetData` finds a single step.
 */
#include "cards/myplayer/MyPlayerGrowthTables.h"

#include "cards/myplayer/MyPlayerBase.h"

TABLE(MyPlayerPlayUPAbilityTBL)
TABLE(MyPlayerPlayAbilityResetTBL)
TABLE(MyplayerAddItemTBL)
TABLE(MyPlayerCreativeTBL)
TABLE(MyPlayerMissonTBL)

MyPlayerPlayUPAbilityData MyPlayerPlayUPAbilityTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2)};
}

void MyPlayerPlayUPAbilityTBL::Add(MyPlayerPlayUPAbilityData&& data) {
  auto& steps = data.position == MyPlayerBase::kPitcher ? dicPitcherData : dicBatterData;
  // `emplace` doesn't overwrite, so a second price for the same step is refused before the row
  // joins the list.
  if (!steps.emplace(data.count, data.needPoint).second) throw GameError("repeated step");
  ListTable::Add(std::move(data));
}

// The maps must be emptied along with the rows, or loading the table again would fail with
// "repeated step".
void MyPlayerPlayUPAbilityTBL::Destroy() {
  ListTable::Destroy();
  dicPitcherData.clear();
  dicBatterData.clear();
}

int MyPlayerPlayUPAbilityTBL::GetData(int position, int step) {
  const auto& steps = position == MyPlayerBase::kPitcher ? Inst().dicPitcherData : Inst().dicBatterData;
  auto price = steps.find(step);
  return price == steps.end() ? 0 : price->second;
}

// With prices 10, 20 and 30 for steps 1 to 3, a `highestStep` of 2 gives 30. An unknown position
// gives 0.
int64_t MyPlayerPlayUPAbilityTBL::GetTotalValue(int position, int highestStep) {
  int64_t total = 0;
  for (const auto& row : Rows()) {
    if (row.position == position && row.count <= highestStep) total += row.needPoint;
  }
  return total;
}

MyPlayerPlayAbilityResetData MyPlayerPlayAbilityResetTBL::ReadRow(const Row& row) { return {row.Int(0), row.Int(1)}; }

MyplayerAddItemData MyplayerAddItemTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Int(3), row.Int(4), row.Int(5)};
}

const MyplayerAddItemData* MyplayerAddItemTBL::GetItemData(int itemID) {
  return FindRow(&MyplayerAddItemData::itemID, itemID);
}

// `useType` is a pitching type in pitchers' rows and a position in fielders' rows. Without the
// test of `pitcher`, a pitch lesson with the same number could be returned.
int MyplayerAddItemTBL::GetItemIdForBatter(int position) {
  const auto* item =
      FindRow([&](const auto& row) { return row.useType == position && row.pitcher == MyPlayerBase::kFielder; });
  return item ? item->itemID : -1;
}

bool MyplayerAddItemTBL::IsEqualToItemStyle(int itemID, int style) {
  return FindRow([&](const auto& row) { return row.itemID == itemID && row.styleType == style; }) != nullptr;
}

MyPlayerCreativeData MyPlayerCreativeTBL::ReadRow(const Row& row) { return {row.Int(0), row.Int(1), row.Int(2)}; }

MyPlayerMissonData MyPlayerMissonTBL::ReadRow(const Row& row) {
  auto cell = row.Ints<11>(0);
  return {cell[0], cell[1], cell[2], cell[3], cell[4], cell[5], cell[6], cell[7], cell[8], cell[9], cell[10]};
}
