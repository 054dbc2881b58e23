/*
 * Shows either the deck panel for the team tab or a badge tree with a side panel for batters and
 * pitchers. The open tab, the roster type and the selected badge are kept in `TeamAbilityManager`,
 * so a handler changes them there first and `Refresh` then draws the screen from them. `Bind`
 * points the panels' `onRefresh` back to this screen, which lets a panel have everything redrawn
 * after a change.
 */
#include "team/badges/screen/TeamAbilitySceneUI.h"

#include "app/sound/AppSound.h"
#include "cards/rosters/Roster.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "team/badges/TeamAbilityManager.h"
#include "team/badges/deck/TeamAbilityDeckUI.h"
#include "team/badges/production/TeamAbilityManufactureUI.h"
#include "team/badges/slots/TeamAbilityEquipBoxUI.h"
#include "team/badges/slots/TeamAbilityInfoUI.h"
#include "team/badges/tree/TeamAbilityTreeUI.h"
#include "ui/bars/MainTopUI.h"

TEMPLATE("TeamManage/TeamAbility/TeamAbilitySceneUI", TeamAbilitySceneUI)

static bool CheckRedBeanByType(TeamAbilityType type) {
  // One badge with a notice is enough; a type without badges gives false.
  const TeamAbilityManager& manager = TeamAbilityManager::Inst();
  return std::ranges::any_of(manager.GetTeamAbilityInfos(type), [&](auto* info) { return manager.HasNotice(*info); });
}

void TeamAbilitySceneUI::Describe(Fields& f) {
  FIELDS(teamAbilityPlayerGroup, sprite_BatterRedBean, sprite_PitcherRedBean, teamAbilityTreeUI, teamAbilityInfoUI,
         teamAbilityManufactureUI, teamAbilityDeckUI, toggle_Batter, toggle_Pitcher, toggle_Team);
  f("OnClickPitcher", this, [this] { OnClickTab(TeamAbilityType::Pitcher); });
  f("OnClickBatter", this, [this] { OnClickTab(TeamAbilityType::Batter); });
  f("OnClickTeam", this, [this] { OnClickTab(TeamAbilityType::Team); });
}

void TeamAbilitySceneUI::Init() {
  teamAbilityTreeUI->Init();
  // The tapped item has already stored the new selection in the manager, so a redraw is all that
  // is left to do.
  teamAbilityTreeUI->onClickItem = {this, &TeamAbilitySceneUI::Refresh};
  teamAbilityInfoUI->Init();
  teamAbilityDeckUI->Init();
}

void TeamAbilitySceneUI::Bind(BadgeRequests requests) {
  // Set before the requests are handed out below; it replaces an `onRefresh` that came from the
  // caller.
  requests.onRefresh = {this, &TeamAbilitySceneUI::Refresh};
  teamAbilityInfoUI->requests = teamAbilityManufactureUI->requests = teamAbilityDeckUI->requests = requests;
}

void TeamAbilitySceneUI::Apply() {
  TeamAbilityManager::Inst().ClearSelection();
  Refresh();
}

void TeamAbilitySceneUI::Refresh() {
  TeamAbilityType tab = TeamAbilityManager::Inst().toggleType;
  bool isDeck = tab == TeamAbilityType::Team;
  (isDeck ? toggle_Team : tab == TeamAbilityType::Batter ? toggle_Batter : toggle_Pitcher)->SetQuietly(true);
  teamAbilityPlayerGroup->SetActive(!isDeck);
  teamAbilityDeckUI->SetActive(isDeck);
  MainTopUI::SetGuideButton(!TeamAbilityManager::Inst().selectInfo());
  SetRedBean();
  // The team tab ends here and leaves the tree as it was. Going from batters to team and back to
  // batters therefore keeps the tree's lines and scroll position.
  if (isDeck) return teamAbilityDeckUI->Apply();
  teamAbilityTreeUI->Apply(tab);
  SetState();
  // The box lists completed badges, so a production that finishes while it is open has to reach it
  // too.
  TeamAbilityEquipBoxUI::RefreshIfOpen();
}

void TeamAbilitySceneUI::RefreshEffect() {
  if (teamAbilityDeckUI->isActive()) teamAbilityDeckUI->RefreshEffect();
}

void TeamAbilitySceneUI::RefreshDeckRosterB() {
  TeamAbilityManager::Inst().rosterType = TeamAbilityManager::RosterType::RosterB;
  teamAbilityDeckUI->OnClickRoster(Roster::maxRosterNo);
}

void TeamAbilitySceneUI::OnUpdate() {
  if (TeamAbilityManager::Inst().FinishDueProductions()) Refresh();
}

void TeamAbilitySceneUI::OnClickTab(TeamAbilityType tab) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // Must come before `Apply`, as `Refresh` reads the tab from the manager.
  TeamAbilityManager::Inst().toggleType = tab;
  Apply();
}

void TeamAbilitySceneUI::SetState() {
  bool hasSelection = TeamAbilityManager::Inst().selectInfo();
  teamAbilityInfoUI->SetActive(!hasSelection);
  teamAbilityManufactureUI->SetActive(hasSelection);
  hasSelection ? teamAbilityManufactureUI->Apply() : teamAbilityInfoUI->Apply();
}

void TeamAbilitySceneUI::SetRedBean() {
  sprite_BatterRedBean->SetActive(CheckRedBeanByType(TeamAbilityType::Batter));
  sprite_PitcherRedBean->SetActive(CheckRedBeanByType(TeamAbilityType::Pitcher));
}
