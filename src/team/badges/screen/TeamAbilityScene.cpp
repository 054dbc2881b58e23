#include "team/badges/screen/TeamAbilityScene.h"

#include "cards/rosters/Roster.h"
#include "net/Refuse.h"
#include "team/badges/TeamAbilityManager.h"
#include "team/badges/TeamAbilityMessages.h"
#include "team/badges/WornBadges.h"
#include "team/badges/production/TeamAbilityRewardMessageUI.h"
#include "team/badges/screen/TeamAbilitySceneUI.h"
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
  uiScene = nullptr;
  awaitsRosterB_ = false;
  if (sceneUI()) sceneUI()->InactiveTeamAbilitySceneUI();
}

void TeamAbilityScene::Refresh() {
  if (!uiScene) return;
  TeamAbilityManager::Inst().InitTrophy();
  if (!Roster::IsAddable() && std::exchange(awaitsRosterB_, false)) uiScene->RefreshDeckRosterB();
  uiScene->Refresh();
}

void TeamAbilityScene::RefreshEffect() {
  if (uiScene) uiScene->RefreshEffect();
}

void TeamAbilityScene::OnClickRosterB() {
  if (!Roster::IsAddable()) return;
  TeamManage::Utility::Open_Offer_RosterB({this, [this](MsgID id) {
                                             awaitsRosterB_ = id == MsgID::Ok;
                                             TeamManage::Utility::OnMsgRosterAdd(id);
                                           }});
}

void TeamAbilityScene::OnClickTeamAbilityRegist(const Ptr<Roster>& roster, const TeamAbilityData& badge) {
  WornBadges::Inst().Equip(roster, badge);
}

void TeamAbilityScene::OnClickManufacture(const TeamAbilityMaterial& material) {
  constexpr StringId kAskHarderTrophy{961060};
  auto send = [material] { OnSend_R_TEAM_ABILITY_MANUFACTURE(material); };
  if (!TeamAbilityManager::IsUseUpperTrophyMaterial(material)) return void(send());
  MessageBoxUI::Ask({.msg = kAskHarderTrophy}, {this, send});
}

SCENE_ANSWER(TeamManageScene, A_TEAM_ABILITY_INFO) {
  if (OnRecv_A_TEAM_ABILITY_INFO(in).isOK()) scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_TEAM_ABILITY_UPDATE_MATERIAL) {
  constexpr StringId kNotRegistered{823004};
  Net::Result result = OnRecv_A_TEAM_ABILITY_UPDATE_MATERIAL(in);
  if (!result.isOK()) return Refuse(result, {{Net::kAnyOther, kNotRegistered}});
  scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_TEAM_ABILITY_MANUFACTURE) {
  constexpr StringId kNotProduced{823001};
  Net::Result result = OnRecv_A_TEAM_ABILITY_MANUFACTURE(in);
  if (!result.isOK()) return Refuse(result, {{Net::kAnyOther, kNotProduced}});
  scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_TEAM_ABILITY_REWARD) {
  constexpr StringId kNotCollected{823002};
  const TeamAbilityData* badge = nullptr;
  Net::Result result = OnRecv_A_TEAM_ABILITY_REWARD(in, badge);
  if (!result.isOK()) return Refuse(result, {{Net::kAnyOther, kNotCollected}});
  MainTopUI::RefreshMyMoney();
  if (scene && badge) TeamAbilityRewardMessageUI::Open(*badge);
  scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_TEAM_ABILITY_REGIST) {
  constexpr StringId kNotChanged{823003};
  Net::Result result = OnRecv_A_TEAM_ABILITY_REGIST(in);
  if (!result.isOK()) Refuse(result, {{Net::kAnyOther, kNotChanged}});
  WornBadges::Inst().OnRegistered(result.isOK());
  auto badges = scene->Shown<TeamAbilityScene>();
  if (result.isOK() && badges) badges->RefreshEffect();
  scene->Refresh();
}
