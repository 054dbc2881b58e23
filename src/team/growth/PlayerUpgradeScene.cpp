#include "team/growth/PlayerUpgradeScene.h"

#include "app/frame/AppScene.h"
#include "cards/CardManager.h"
#include "cards/links/TeamManageLinks.h"
#include "cards/rosters/RosterManager.h"
#include "team/badges/TeamAbilityDeckCheckBoxUI.h"
#include "team/badges/TeamAbilityMessages.h"
#include "team/badges/TeamAbilityUtility.h"
#include "team/growth/PlayerUpgradeSceneUI.h"
#include "team/scene/TeamManageScene.h"
#include "team/scene/TeamManageSceneUI.h"
#include "team/scene/TeamManageUtility.h"
#include "ui/bars/MainTopUI.h"

namespace HandOver = TeamManage::App::Utility;

CardList PlayerUpgradeScene::GetPlayerList_Player(Category category) {
  const CardManager& cards = CardManager::Inst();
  return category == Category::NonRoster ? cards.GetNonRosterPlayers_Player()
                                         : cards.GetRosterPlayers_Player(ToInt(category));
}

CardList PlayerUpgradeScene::GetAwakenPlayers(Category category) {
  CardList cards = GetPlayerList_Player(category);
  std::erase_if(cards, [](const auto& card) { return !card->IsAwakening(); });
  return cards;
}

CardList PlayerUpgradeScene::GetPlayerList(Category category) {
  const CardManager& cards = CardManager::Inst();
  return category == Category::NonRoster ? cards.GetNonRosterPlayers() : cards.GetRosterPlayers(ToInt(category));
}

void PlayerUpgradeScene::SetSubSceneType(Type type) {
  using TeamManage::Utility::GetCurrSceneName;
  if (AppScene::Inst().subSceneType != ToInt(type)) AppScene::Change(ToInt(type));
  MainTopUI::Active(true, GetCurrSceneName(Type::Lobby), GetCurrSceneName(Type::PlayerEnchant));
}

void PlayerUpgradeScene::OnOpen_TeamAbilityDeckCheckBox() {
  Ptr<Roster> rosterA = RosterManager::Inst().FindRoster(Roster::defRosterNo);
  Ptr<Roster> rosterB = RosterManager::Inst().FindRoster(Roster::maxRosterNo);
  auto lostByA = TeamAbility::Utility::SyncTeamAbilityDeck(rosterA);
  auto lostByB = TeamAbility::Utility::SyncTeamAbilityDeck(rosterB);
  if (lostByA.empty() && lostByB.empty()) return;
  Net::GProtocol::OnSend_R_TEAM_ABILITY_ALL_REGIST(rosterA, rosterB);
  TeamAbilityDeckCheckBoxUI::Open(lostByA, lostByB);
}

void PlayerUpgradeScene::Enter() {
  Ptr<PlayerBase> card = HandOver::selPlayer;
  int rosterNo = HandOver::rosterNo;
  HandOver::ClearSelPlayer();
  // The pass-down screen moves a trained phase from one card to another. The card to take it from is chosen on the
  // training screen, so the pass-down screen cannot be the first to open.
  auto asked = Type{AppScene::Inst().subSceneType};
  Type tab = card && Contains(kTypes, asked) && asked != Type::PlayerPassDown ? asked : Type::PlayerEnchant;

  EnterAs(tab);
  uiScene = sceneUI() ? sceneUI()->ActivePlayerUpgradeUI() : nullptr;
  if (!uiScene) return;
  uiScene->OnSetSubUI(tab);
  bool isInRoster = rosterNo == Roster::defRosterNo || rosterNo == Roster::maxRosterNo;
  if (card) uiScene->currentTab()->ShowCard(isInRoster ? Category{rosterNo} : Category::NonRoster, card->uniqueID);
}

void PlayerUpgradeScene::Exit() {
  if (uiScene) uiScene->Clear();
  uiScene = nullptr;
  if (sceneUI()) sceneUI()->InactivePlayerEnchantUI();
}

bool PlayerUpgradeScene::OnBack() {
  if (!uiScene) return false;
  if (uiScene->Shuts()) return true;
  if (AppScene::Inst().subSceneType != ToInt(Type::PlayerPassDown)) return false;
  uiScene->OnReturnTraining();
  return true;
}

void PlayerUpgradeScene::Refresh() {
  if (uiScene && uiScene->currentTab()) uiScene->currentTab()->Refresh();
}
