#include "cards/equipment/UniformUtility.h"

#include "app/helpers/Debug.h"
#include "cards/PlayerBase.h"
#include "cards/equipment/ManageUniformSpecTBL.h"
#include "cards/rosters/RosterManager.h"
#include "cards/rosters/TeamInfo.h"
#include "cards/utility/ItemUtility.h"
#include "league/tables/TeamListTBL.h"
#include "user/items/ItemManager.h"
#include "user/items/ItemTBL.h"

namespace Manage::App::Uniform {

ItemSort::ItemSort(const ItemData& data) : expireTime(data.nExpireTime), stackCount(data.nStackCount) {
  bool inA = data.xEquipSlot().IsActive(1), inB = data.xEquipSlot().IsActive(2);
  order = inA && inB ? 1 : inA ? 2 : inB ? 3 : expireTime != 0 ? 4 : 5;
}

int ItemSort::Compare(const Ptr<ItemData>& left, const Ptr<ItemData>& right) {
  ItemSort a(*left), b(*right);
  return ::Compare(std::tuple(a.order, a.expireTime, b.stackCount), std::tuple(b.order, b.expireTime, a.stackCount));
}

ItemData::EquipItemState GetEquipItemState(const ItemData& data) {
  using enum ItemData::EquipItemState;
  return data.nEquipSlot != 0 ? Equip : data.nExpireTime == 0 ? Unused : Keep;
}

std::vector<Ptr<ItemData>> GatherUniformItems() {
  auto items = Manage::Utility::GetMyItemList(ITEM_EFFECT_CATEGORY::Uniform);
  std::erase_if(items, [](const Ptr<ItemData>& item) { return item->isExpire(); });
  Sort(items, ItemSort::Compare);
  return items;
}

}  // namespace Manage::App::Uniform

namespace Manage::Utility {

int GetUniformSpecID(int itemID) {
  auto* item = GetItemData(itemID);
  auto* spec = item ? ManageUniformSpecTBL::GetBuffInfo(item->itemEffectValue) : nullptr;
  return spec ? spec->UniqueID : 0;
}

int GetGameUniformID(Match::FieldType fieldType, int specID) {
  if (specID < 1) return 0;
  auto* spec = ManageUniformSpecTBL::GetBuffInfo(specID);
  int id = spec ? AtOrEmpty(std::array{spec->AwayUniformID, spec->HomeUniformID}, fieldType) : 0;
  if (id < 1) Debug::LogErrorFormat("[ERRROR] GetUniformID  : {0}, {1}, {2}", specID, fieldType, id);
  return id;
}

int GetGameUniformID(Match::FieldType fieldType, int specID, int teamID) {
  int id = GetGameUniformID(fieldType, specID);
  auto* team = TeamListTBL::GetData(teamID);
  return id < 1 && team ? AtOrEmpty(team->teamUniform, fieldType) : id;
}

void SetUniformBuff(const Match::TeamInfo& teamInfo) {
  for (const auto& card : teamInfo.cards()) card->SetUniformState(teamInfo.teamUniformID);
}

void RefreshUniformToRoster(const Ptr<Roster>& roster) {
  if (!roster) return;
  auto worn = ItemManager::Inst().GetUniformItemByRosterNo(roster->rosterNo);
  roster->ApplyTeamUniform(worn && !worn->isExpire() ? worn->nItemID : 0);
}

void RefreshUniformToRoster(int rosterNo) { RefreshUniformToRoster(RosterManager::Inst().FindRoster(rosterNo)); }

void RefreshUniformToRosterAll() {
  for (const auto& roster : RosterManager::Inst().rosters) RefreshUniformToRoster(roster);
}

}  // namespace Manage::Utility
