#include "team/growth/rankup/RankUpModel.h"

#include "app/helpers/Lists.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffManager.h"
#include "cards/utility/CompareUtility.h"
#include "team/growth/PlayerUpgradeScene.h"
#include "user/items/ItemManager.h"

namespace {

int CompareStaff(const Ptr<StaffBase>& left, const Ptr<StaffBase>& right) {
  if (left->grade() != right->grade()) return left->grade() > right->grade() ? -1 : 1;
  if (left->staffPosition() != right->staffPosition()) return left->staffPosition() < right->staffPosition() ? -1 : 1;
  return Manage::Utility::CompareString(left->fullName(), right->fullName());
}

}  // namespace

CardList RankUpModel::GetMaterialPlayers() const {
  CardList cards = Those(PlayerUpgradeScene::GetPlayerList_Player(PlayerUpgradeScene::Category::NonRoster),
                         [this](const auto& card) { return terms && terms->Accepts(*card); });
  Sort(cards, Manage::Utility::CompareByOverRall);
  return cards;
}

std::vector<Ptr<StaffBase>> RankUpModel::GetMaterialStaffs() const {
  auto staffs = Those(StaffManager::Inst().GetNonRosterStaffs(),
                      [this](const auto& staff) { return terms && terms->Accepts(*staff); });
  Sort(staffs, CompareStaff);
  return staffs;
}

void RankUpModel::DropUnusable() {
  if (materialPlayer && (materialPlayer->isLock || !Contains(GetMaterialPlayers(), materialPlayer)))
    materialPlayer = nullptr;
  if (materialStaff && (materialStaff->isLock || !Contains(GetMaterialStaffs(), materialStaff)))
    materialStaff = nullptr;
  if (materialItem) materialItem = ItemManager::Inst().GetItemByItemID(materialItem->nItemID);
}

int RankUpModel::playerBonus() const {
  if (materialPlayer) return terms->BonusOfOverall(materialPlayer->overall());
  return materialItem ? terms->BonusOfOverall(materialItem->nItemEffValue) : 0;
}

int RankUpModel::staffBonus() const { return materialStaff ? terms->BonusOfStaff(materialStaff->grade()) : 0; }
