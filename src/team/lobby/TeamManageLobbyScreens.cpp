/*
 * Draws the lobby menu and passes its clicks on. TeamManageLobbySceneUI collects the entries below
 * it in Init(), and its Apply() redraws them one by one, then the event banner, then checks the
 * rosters' power. Each entry decides from btnType alone whether it shows a roster and which events
 * mark it. A click goes from the entry through onClickAction to the menu, which plays the sound
 * and calls onClickScene.
 */
#include "team/lobby/TeamManageLobbyScreens.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/equipment/EquipManager.h"
#include "cards/rosters/RosterManager.h"
#include "cards/rosters/RosterValue.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "economy/events/EventMessages.h"
#include "engine/scene/FieldList.h"
#include "team/badges/TeamAbilityUtility.h"
#include "team/roster/RosterUtility.h"
#include "team/scene/TeamManageUtility.h"
#include "team/widgets/TeamAbilityUnitUI.h"
#include "team/widgets/TeamPowerUnitUI.h"
#include "ui/screens/UIUtil.h"
#include "user/EVENT_INFO.h"

COMPONENT(TeamManageLobbyItemUI)
TEMPLATE("TeamManage/TeamManageLobbySceneUI", TeamManageLobbySceneUI)

namespace {

using Type = TeamManageSubSceneType;
using namespace Net::EVENT_INFO;

constexpr UIColor kLockedTitle{99, 99, 99};

bool HasGrowthEvent() {
  // One positive value is enough, since only the largest is compared. The awakening events count
  // by their number, so a list of two gives 2.
  return std::max({enchantBaseEvtRate, enchantMaterialEvtRate, enchantRestoreEvtRate, enchantTrainerEvtRate,
                   trainingPointEvtRate, trainingResetEvtRate, Count(awakeningExpEvts), awakeningManagerDisRate,
                   awakeningCoachDisRate, potentialGrowUpDisRate}) > 0;
}

bool HasSkillEvent() {
  return Get_SkillEventValue(SkillEventType::E_EVENT_SKILL_PER) > 0 ||
         Get_SkillEventValue(SkillEventType::E_EVENT_SKILL_REGRANT_COST) > 0;
}

}  // namespace

void TeamManageLobbyItemUI::Describe(Fields& f) {
  FIELDS(btnType, label_Title, label_Desc, label_CostValue, goTeamInfo, go_LockGroup, go_EventGroup, sprite_CostIcon,
         uiTeamPower, uiTeamAbilityInfo);
  // The lambda reads btnType at the time of the click, so it uses the value the field has by then.
  f("OnClickEntry", this, [this] { onClickAction(btnType); });
}

void TeamManageLobbyItemUI::Apply() {
  // Zero means that the entry doesn't stand for a roster, and its texts stay untouched.
  if (int rosterNo = RosterNoOf(btnType)) SetRoster(rosterNo);
  UIUtil::SetActive(go_EventGroup, HasEvent());
}

bool TeamManageLobbyItemUI::HasEvent() const {
  if (btnType == Type::PlayerEnchant) return HasGrowthEvent() || rankUpBaseEvtRate > 0 || rankUpBonusEvtRate > 0;
  // Everything but enchanting and equipment is treated as a roster entry: a skill event marks it
  // only if the user has that roster.
  if (btnType != Type::EquipManage) return Manage::Utility::IsValidRoster(RosterNoOf(btnType)) && HasSkillEvent();
  const EquipManager& equipment = EquipManager::Inst();
  // Equipment has two separate events, and the mark stays until both have expired.
  return !equipment.equipEventInfo.expireTimer.isExpire() || !equipment.equipEventZoneInfo.expireTimer.isExpire();
}

void TeamManageLobbyItemUI::SetRoster(int rosterNo) {
  constexpr StringId kRosterA{901046}, kRosterB{901047};
  Ptr<Roster> roster = RosterManager::Inst().FindRoster(rosterNo);
  // The title is set before the branch because a locked roster shows its name too, only in grey.
  UIUtil::SetLabel(label_Title, rosterNo == Roster::defRosterNo ? kRosterA : kRosterB,
                   roster ? UIColor(Color::White()) : kLockedTitle);
  UIUtil::SetActive(goTeamInfo, bool(roster));
  UIUtil::SetActive(go_LockGroup, !roster);
  if (!roster) return SetLockInfo();
  UIUtil::SetLabel(label_Desc, Manage::Utility::GetMoneyText(Manage::Utility::GetRosterPrice(rosterNo)));
  uiTeamPower->SetTeamPowerInfo(rosterNo, true);
  SetTeamAbilityInfo(*roster);
}

void TeamManageLobbyItemUI::SetLockInfo() {
  auto price = TeamManage::Utility::GetRosterBPrice();
  UIUtil::SetActive(sprite_CostIcon, price.has_value());
  if (!price) return;
  // Cash takes precedence over money. A price with cash 0 and money 5000 shows 5000 with the money
  // icon; with cash 30 it shows 30 with the cash icon. A negative amount is shown as 0.
  bool isCash = price->cash >= 1;
  UIUtil::SetLabel(label_CostValue,
                   Manage::Utility::GetMoneyText(std::max<int64_t>(isCash ? price->cash : price->money, 0)));
  UIUtil::SetSprite(sprite_CostIcon, isCash ? "CASH_GOLD_002" : "CASH_GOLD_001");
}

void TeamManageLobbyItemUI::SetTeamAbilityInfo(const Roster& roster) {
  using Shape = TEAM_ABILITY_EFFECT_CATEGORY;
  auto badge = [&](Shape shape) { return TeamAbilityTBL::Find(roster.GetTeamAbilityID(shape)); };
  // The pictures must stand in the order of the enum, beginning with value 1, because their
  // position alone decides which badge they show.
  for (int number = 1; const auto& widget : uiTeamAbilityInfo) {
    auto shape = static_cast<Shape>(number++);
    // This picture also takes the enchant badge, and the bonus is worked out from the team badge.
    if (shape == Shape::Pentagon_Team) {
      widget->Apply(badge(shape), badge(Shape::Pentagon_Enchant),
                    TeamAbility::Utility::GetBonusAbility(roster, badge(shape)));
    } else {
      widget->Apply(badge(shape));
    }
    widget->SetTeamAbilityBG(shape);
  }
}

void TeamManageLobbySceneUI::Describe(Fields& f) {
  FIELD(go_EventBanner);
  METHOD(OnClickEvent);
}

void TeamManageLobbySceneUI::Init() {
  // Apply() goes through this list, so before Init() it would draw no entries.
  uiTeamManageLobbyItemList = object().GetAllInChildren<TeamManageLobbyItemUI>();
  for (const auto& entry : uiTeamManageLobbyItemList)
    entry->onClickAction = {this, &TeamManageLobbySceneUI::OnClickSceneType};
}

void TeamManageLobbySceneUI::Apply() {
  for (const auto& entry : uiTeamManageLobbyItemList) entry->Apply();
  // The banner follows the growth events only; rank-up, skill and equipment events mark their
  // entries but don't bring it up.
  go_EventBanner->SetActive(HasGrowthEvent());
  for (int rosterNo : {Roster::defRosterNo, Roster::maxRosterNo}) Manage::Utility::TeamPowerChange(rosterNo, true);
}

void TeamManageLobbySceneUI::OnClickSceneType(Type type) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickScene(type);
}

void TeamManageLobbySceneUI::OnClickEvent() {
  Net::GProtocol::OnSend_R_EVENT_POPUP_INFO(ToInt(GameSetting::Language), 0);
}
