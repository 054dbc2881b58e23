#include "team/create/TeamCreateSubScene.h"

#include "app/frame/AppScene.h"
#include "shell/bars/MainTopUI.h"
#include "team/create/TeamCreateManager.h"
#include "team/create/TeamCreateScene.h"
#include "team/create/TeamCreateScreens.h"
#include "ui/boxes/MessageUI.h"

template <class Screen>
Ref<Screen> TeamCreateSubScene::Open(const char* resource, const Text& title) {
  AppScene::Change(ToInt(sceneType));
  Callback<> back(this, &TeamCreateSubScene::OnBack);
  MainTopUI::Active(!title.empty(), {}, title, back);
  MainTopUI::SetTopRightGroup(false);
  Ref<Screen> screen = scene.sceneUI->Active<Screen>(ToInt(sceneType), resource);
  if (sceneType != Type::TeamSelect) screen->onback = back;
  screen->Apply();
  return screen;
}

void TeamCreateSubScene::Exit() { scene.sceneUI->Inactive(ToInt(sceneType)); }
void TeamCreateSubScene::OnBack() { scene.StateChange(Type(ToInt(sceneType) - 1)); }
void TeamCreateSubScene::OnNext() { scene.StateChange(Type(ToInt(sceneType) + 1)); }

void TeamSelectScene::Enter() {
  auto ui = Open<TeamSelectSceneUI_QSL>("TeamCreate/TeamSelectSceneUI_QSL");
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
  ui = Open<TeamNameSelectSceneUI>("TeamCreate/TeamNameSelectSceneUI", StringId{920043});
  ui->onTeamNameCheck = {this, &TeamNameSelectScene::OnNameCheck};
}

void TeamNameSelectScene::OnNameCheck(const std::string& name) {
  if (!IsValidByTeamName(name)) return MessageUI::Active(StringId{933062}, {.activeTime = kBriefly});
  // As the server checks it, so that no other name is created.
  TeamCreateManager::Inst().teamName = Trim(name);
  scene.sceneProtocol.OnSend_R_TEAMNAME_CHECK(name);
}

void TeamNameSelectScene::ReciveNameCheck(StringId verdict, bool success) {
  if (ui) ui->ReceiveNameCheck(verdict, success);
}

void TeamNationSelectScene::Enter() {
  auto ui = Open<TeamNationSelectSceneUI>("TeamCreate/TeamNationSelectSceneUI", StringId{920044});
  ui->onnext = {this, &TeamCreateSubScene::OnNext};
}

void TeamCreateFinalScene::Enter() {
  auto ui = Open<TeamCreateFinalSceneUI>("TeamCreate/TeamCreateFinalSceneUI", StringId{920045});
  ui->oncreate = {this, &TeamCreateFinalScene::OnCreate};
}

void TeamCreateFinalScene::OnCreate() {
  const TeamCreateManager& choice = TeamCreateManager::Inst();
  scene.sceneProtocol.OnSend_R_TEAM_CREATE(choice.teamName, choice.teamNo, choice.nation);
}
