#include "team/create/TeamCreateSubScene.h"

#include "app/frame/AppScene.h"
#include "app/frame/Config.h"
#include "team/create/TeamCreateFinalSceneUI.h"
#include "team/create/TeamCreateManager.h"
#include "team/create/TeamCreateScene.h"
#include "team/create/TeamNameSelectSceneUI.h"
#include "team/create/TeamNationSelectSceneUI.h"
#include "team/create/TeamSelectUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"

void TeamCreateSubScene::Enter() { AppScene::Change(ToInt(sceneType)); }
void TeamCreateSubScene::Exit() { scene.sceneUI->Inactive(ToInt(sceneType)); }
void TeamCreateSubScene::OnBack() { scene.StateChange(Type(ToInt(sceneType) - 1)); }
void TeamCreateSubScene::OnNext() { scene.StateChange(Type(ToInt(sceneType) + 1)); }

template <class Screen>
Ref<Screen> TeamCreateSubScene::Open(const char* resource, StringId title) {
  TeamCreateSubScene::Enter();
  Callback<> back(this, &TeamCreateSubScene::OnBack);
  MainTopUI::Active(true, {}, title, back);
  MainTopUI::SetTopRightGroup(false);
  Ref<Screen> screen = scene.sceneUI->Active<Screen>(ToInt(sceneType), resource);
  screen->onback = back;
  return screen;
}

void TeamSelectScene::Enter() {
  TeamCreateSubScene::Enter();
  MainTopUI::Active(false);
  auto ui = scene.sceneUI->Active<TeamSelectSceneUI_QSL>(ToInt(sceneType), TeamSelectSceneUI_QSL::kPath);
  ui->TeamSelectAction = {this, &TeamSelectScene::OnTeamSelectAction};
}

void TeamSelectScene::OnTeamSelectAction(int teamNumber) {
  TeamCreateManager::Inst().teamNo = teamNumber;
  OnNext();
}

bool TeamNameSelectScene::IsValidByTeamName(std::string_view name) {
  return name.find_first_of(" @#$%^&*({})-+=~!") == name.npos;
}

void TeamNameSelectScene::Enter() {
  constexpr StringId kTeamName{920043};
  ui = Open<TeamNameSelectSceneUI>("TeamCreate/TeamNameSelectSceneUI", kTeamName);
  ui->Apply(TeamCreateManager::Inst().teamNo);
  ui->onTeamNameCheck = {this, &TeamNameSelectScene::OnNameCheck};
}

void TeamNameSelectScene::OnNameCheck(const std::string& name) {
  constexpr StringId kNoSymbols{933062};
  if (!IsValidByTeamName(name)) return MessageUI::ActiveBriefly(kNoSymbols);
  // `OnSend_R_TEAMNAME_CHECK` trims the name before it asks the server, so the team is created with the trimmed name.
  TeamCreateManager::Inst().teamName = Trim(name);
  scene.sceneProtocol.OnSend_R_TEAMNAME_CHECK(name);
}

void TeamNameSelectScene::ReciveNameCheck(StringId verdict, bool success) {
  if (ui) ui->ReceiveNameCheck(verdict, success);
}

void TeamNationSelectScene::Enter() {
  constexpr StringId kNation{920044};
  auto ui = Open<TeamNationSelectSceneUI>("TeamCreate/TeamNationSelectSceneUI", kNation);
  ui->onnext = {this, &TeamNationSelectScene::OnNext};
  ui->Apply();
}

void TeamNationSelectScene::OnNext() {
  constexpr StringId kChooseNation{920033};
  if (TeamCreateManager::Inst().nation == TeamCreateManager::kNoNation) return MessageUI::Active(kChooseNation);
  TeamCreateSubScene::OnNext();
}

void TeamCreateFinalScene::Enter() {
  constexpr StringId kYourTeam{920045};
  auto ui = Open<TeamCreateFinalSceneUI>("TeamCreate/TeamCreateFinalSceneUI", kYourTeam);
  ui->oncreate = {this, &TeamCreateFinalScene::OnCreate};
  ui->Apply();
}

void TeamCreateFinalScene::OnBack() {
  if (Config::isQSL()) TeamCreateSubScene::OnBack();
}

void TeamCreateFinalScene::OnCreate() {
  const TeamCreateManager& choice = TeamCreateManager::Inst();
  scene.sceneProtocol.OnSend_R_TEAM_CREATE(choice.teamName, choice.teamNo, choice.nation);
}
