#include "cards/widgets/AddStatUnitUI.h"

#include "cards/PlayerBase.h"
#include "cards/equipment/EquipListTBL.h"
#include "cards/equipment/SetInfo.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(AddStatUnitUI)

namespace {

// Rows of the colour table.
constexpr int kArrow = 4, kSame = 7, kEquipped = 12, kHigher = 17, kLower = 20;

}  // namespace

void StatAddUI::Apply(const Ptr<PlayerBase>& selected, const Ptr<PlayerBase>& changed) const {
  PlayerAddStat stat = Unit::ConvertTo(statType);
  auto read = [&](const Ptr<PlayerBase>& card) { return card && stat != PlayerAddStat::Max ? card->GetStat(stat) : 0; };
  int before = read(selected), after = read(changed);
  SetActive(true);
  UIUtil::SetLabel(label_AddStat, std::to_string(after));
  UIUtil::SetColor(label_AddStat, ContentsColorTBL::GetColor(after > before   ? kHigher
                                                             : after < before ? kLower
                                                                              : kSame));
  UIUtil::SetColor(sprite_ArrowIcon, ContentsColorTBL::GetColor(kArrow));
}

void StatAddUI::SetActive(bool value) const {
  UIUtil::SetActive(label_AddStat, value);
  UIUtil::SetActive(sprite_ArrowIcon, value);
}

void AddStatUnitUI::Init() {
  using enum StatusCategory;
  noneEquipFlag = addEquipFlag =
      CardStatus::MaskOf({Base, Enchant, Rank, Awakening, Potential, StatsTransfer, Training});
  addEquipFlag.Active(ToInt(Equip));
}

void AddStatUnitUI::Apply(const PlayerEquipManage::SetInfo& info) {
  SetPlayerStat(info.selPlayer());
  SetStatAdd(info);
}

void AddStatUnitUI::SetPlayerStat(const Ptr<PlayerBase>& card) {
  if (!card || !uiPlayerStat) return;
  const Unit::StatOrder& order = Unit::ListedStats(card->isPitcher());
  uiPlayerStat->SetTypes(order);
  for (int row = 0; row < Count(order); ++row) {
    PlayerAddStat stat = Unit::ConvertTo(order[row]);
    bool isChanged = card->GetStat(stat, noneEquipFlag) != card->GetStat(stat, addEquipFlag);
    UIUtil::SetColor(AtOrEmpty(uiPlayerStat->stats, row).label_StatValue,
                     ContentsColorTBL::GetColor(isChanged ? kEquipped : kSame));
    if (HasIndex(uiStatAdd, row)) uiStatAdd[row].SetType(order[row]);
  }
  uiPlayerStat->Apply(card);
}

void AddStatUnitUI::SetStatAdd(const PlayerEquipManage::SetInfo& info) {
  Ptr<PlayerBase> changed = info.selPlayer() && info.isEQData() ? info.selPlayer()->Clone() : nullptr;
  if (changed) {
    changed->OnUnEquip(info.eqItemData()->enum_EquipType());
    changed->OnEquip(info.eqItemData()->enum_EquipType(), info.eqItemID());
  }
  for (const StatAddUI& indicator : uiStatAdd) changed ? indicator.Apply(info.selPlayer(), changed) : indicator.Reset();
}
