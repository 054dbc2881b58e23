/*
 * Turns the badge screen's requests into messages to the server, and redraws when the answers
 * come. Entering asks for the user's badges, resets the manager and binds the screen's callbacks;
 * the answer handlers at the end then refresh the team management scene. Putting on a badge goes
 * through `WornBadges`, which changes the roster first and has to hear the answer, accepted or
 * not.
 */
#include "team/ability/screen/TeamAbilityScene.h"

#include "team/ability/TeamAbilityManager.h"
#include "team/ability/TeamAbilityMessages.h"
#include "team/ability/WornBadges.h"
#include "team/ability/screen/TeamAbilitySceneUI.h"
#include "team/roster/Roster.h"
#include "team/scene/TeamManageScene.h"
#include "team/scene/TeamManageSceneUI.h"
#include "team/scene/TeamManageUtility.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"

using namespace Net::GProtocol;

void TeamAbilityScene::Enter() {
  TeamManageSubScene::Enter();
  OnSend_R_TEAM_ABILITY_INFO();
  TeamAbilityManager::Inst().Initialize();
  uiScene = sceneUI() ? sceneUI()->ActiveTeamAbilitySceneUI() : nullptr;
  if (!uiScene) return;
  uiScene->Bind({
      .onClickRosterB = {this, &TeamAbilityScene::OnClickRosterB},
      .onClickRegistCard = OnSend_R_TEAM_ABILITY_UPDATE_MATERIAL,
      .onClickManufacture = {this, &TeamAbilityScene::OnClickManufacture},
      .onClickReward = OnSend_R_TEAM_ABILITY_REWARD,
      .onClickTeamAbilityRegist = {this, &TeamAbilityScene::OnClickTeamAbilityRegist},
  });
  uiScene->Apply();
}

void TeamAbilityScene::Exit() {
  // `Refresh` and `RefreshEffect` do nothing while this is null, so an answer that arrives after
  // leaving cannot touch the closed screen.
  uiScene = nullptr;
  awaitsRosterB_ = false;
  if (sceneUI()) sceneUI()->InactiveTeamAbilitySceneUI();
}

void TeamAbilityScene::Refresh() {
  if (!uiScene) return;
  TeamAbilityManager::Inst().InitTrophy();
  // The order of the test matters: while a roster can still be added, the flag is not read and
  // stays set for a later refresh. Once roster B exists, `exchange` clears the flag, so the screen
  // turns to it only once.
  if (!Roster::IsAddable() && std::exchange(awaitsRosterB_, false)) uiScene->RefreshDeckRosterB();
  uiScene->Refresh();
}

void TeamAbilityScene::RefreshEffect() {
  if (uiScene) uiScene->RefreshEffect();
}

void TeamAbilityScene::OnClickRosterB() {
  if (!Roster::IsAddable()) return;
  TeamManage::Utility::Open_Offer_RosterB({this, [this](MsgID id) {
                                             // Set before the purchase goes on, so that the flag
                                             // is ready when its answer causes a refresh. Any
                                             // reply but Ok clears it.
                                             awaitsRosterB_ = id == MsgID::Ok;
                                             TeamManage::Utility::OnMsgRosterAdd(id);
                                           }});
}

void TeamAbilityScene::OnClickTeamAbilityRegist(const Ptr<Roster>& roster, const TeamAbilityData& badge) {
  WornBadges::Inst().Equip(roster, badge);
}

void TeamAbilityScene::OnClickManufacture(const TeamAbilityMaterial& material) {
  constexpr StringId kAskHarderTrophy{961060};
  // Captures a copy, since the user may answer the box long after the reference passed in has
  // ended.
  auto send = [material] { OnSend_R_TEAM_ABILITY_MANUFACTURE(material); };
  if (!TeamAbilityManager::IsUseUpperTrophyMaterial(material)) return void(send());
  MessageBoxUI::Ask({.msg = kAskHarderTrophy}, {this, send});
}

SCENE_ANSWER(TeamManageScene, A_TEAM_ABILITY_INFO) {
  if (OnRecv_A_TEAM_ABILITY_INFO(in).isOK()) scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_TEAM_ABILITY_UPDATE_MATERIAL) {
  if (OnRecv_A_TEAM_ABILITY_UPDATE_MATERIAL(in).isOK()) scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_TEAM_ABILITY_MANUFACTURE) {
  if (OnRecv_A_TEAM_ABILITY_MANUFACTURE(in).isOK()) scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_TEAM_ABILITY_REWARD) {
  if (!OnRecv_A_TEAM_ABILITY_REWARD(in).isOK()) return;
  MainTopUI::RefreshMyMoney();
  scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_TEAM_ABILITY_REGIST) {
  bool isAccepted = OnRecv_A_TEAM_ABILITY_REGIST(in).isOK();
  // Comes before the refresh, so that after a refusal the screen is drawn with the badges already
  // put back. For the same reason the refresh below runs for both outcomes.
  WornBadges::Inst().OnRegistered(isAccepted);
  auto badges = scene->Shown<TeamAbilityScene>();
  if (isAccepted && badges) badges->RefreshEffect();
  scene->Refresh();
}
