#include "team/badges/production/ProductionFaces.h"

#include "app/text/TextUtility.h"
#include "cards/recipes/TeamAbilityCreateTBL.h"
#include "cards/rosters/Roster.h"
#include "cards/utility/ItemUtility.h"
#include "engine/draw/Texture.h"
#include "team/badges/TeamAbilityBMTBL.h"
#include "team/badges/TeamAbilityManager.h"
#include "team/badges/tree/BadgeLook.h"
#include "team/recipes/MaterialPlayerItemUIs.h"
#include "team/recipes/MaterialTrophyItemUI.h"
#include "team/recipes/Production.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

using namespace Manage::Utility;

/// Returns what still keeps the production from starting; if nothing does, how long it will take.
static std::string NextStep(const TeamAbilityInfo& info, const TeamAbilityMaterial& material) {
  constexpr StringId kNeedsFirst{823009}, kTooFewTrophies{823011}, kCardsToRegister{823010}, kAllSet{823012};
  std::string parents;
  for (const TeamAbilityData* parent : TeamAbilityManager::Inst().GetMissingParents(info))
    parents += (parents.empty() ? "" : " + ") + GetString(parent->name);
  if (!parents.empty()) return GetStringFormat(kNeedsFirst, parents);
  if (!Production::HoldsTrophies(material.lstTrophy)) return GetString(kTooFewTrophies);
  if (int open = material.GetPlayerMaterialCount() - material.GetPlayerRegistCount(); open > 0)
    return GetStringFormat(kCardsToRegister, open);
  int seconds = TeamAbilityCreateTBL::Find(info.teamAbilityID())->completeTimeSec();
  return GetStringFormat(kAllSet, Production::TimeText(TimeSpan::FromSeconds(seconds)));
}

void TeamAbilityManufacture::Describe(Fields& f) { FIELDS(lstTrophy, lstPlayer, label_Need, button_Right); }

void TeamAbilityManufacture::Apply(const TeamAbilityInfo& info,
                                   const Callback<const PlayerMaterial&>& onClickItem) const {
  TeamAbilityManager& manager = TeamAbilityManager::Inst();
  const TeamAbilityMaterial* material = manager.GetMaterial(info.teamAbilityID());
  if (!material) return;
  for (int slot = 0; slot < Count(lstTrophy); ++slot) lstTrophy[slot]->Apply(&At(material->lstTrophy, slot));
  lstPlayer->Apply(onClickItem, material->lstPlayer);
  bool isPossible = manager.IsPossibleManufactureEx(info);
  button_Right->SetEnabled(isPossible);
  UIUtil::SetLabel(label_Need, NextStep(info, *material), isPossible ? CustomColor::Color_17 : CustomColor::Color_13);
}

void TeamAbilityBMManufacture::Apply(const TeamAbilityInfo& info) const {
  constexpr StringId kTimes{940230};
  constexpr std::array kCaptions{940228, 940209, 940218, 940218};
  const TeamAbilityBMData* bmData = TeamAbilityBMTBL::Find(info.data().grade);
  UIUtil::SetLabel(label_Right, StringId{At(kCaptions, info.state)});
  UIUtil::SetTexture(texture_ItemIcon, GetItemIcon("Dia_1"));
  UIUtil::SetActive(label_ItemCount, bmData != nullptr);
  if (bmData) UIUtil::SetLabel(label_ItemCount, GetStringFormat(kTimes, bmData->cost));
}

void TeamAbilityProgress::Apply(const TeamAbilityInfo& info) const {
  constexpr StringId kInProduction{940231}, kCollect{940218}, kFinishNow{940209};
  bool isRunning = info.state == TeamAbilityState::Progress;
  UIUtil::SetLabel(label_Manufacturing, isRunning ? kInProduction : kCollect);
  UIUtil::SetLabel(label_Right, isRunning ? kFinishNow : kCollect);
  UIUtil::SetActive(label_RemainTime, isRunning);
  UIUtil::SetActive(label_Time, isRunning);
  BadgeLook::SetSandglass(sprite_Sandglass, isRunning);
  Update(info);
}

void TeamAbilityProgress::Update(const TeamAbilityInfo& info) const {
  UIUtil::SetLabel(label_Time, Production::TimeText(info.timer.remainTime()));
}

void TeamAbilityComplete::Apply(const TeamAbilityInfo& info) const {
  constexpr StringId kRosterWearsIt{940236}, kIsYours{940237};
  Ptr<Roster> roster = TeamAbilityManager::Inst().roster();
  bool isEquipped = roster && roster->IsInTeamAbilityIDs(info.teamAbilityID());
  sprite_Equip->SetActive(isEquipped);
  sprite_EquipAble->SetActive(!isEquipped);
  UIUtil::SetLabel(label_Equip, isEquipped ? kRosterWearsIt : kIsYours);
}
