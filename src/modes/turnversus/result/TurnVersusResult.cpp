#include "modes/turnversus/result/TurnVersusResult.h"

#include "modes/turnversus/result/TurnVersusResultUI.h"
#include "modes/turnversus/scene/TurnVersusScene.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"

void TurnVersusResult::Enter() {
  TurnVersusSubScene::Enter();
  auto ui = scene.sceneUI->ActiveUI<TurnVersusResultUI>(sceneType, "TurnVersus/TurnVersusResultUI");
  ui->onClickNext = {this, &TurnVersusResult::OnNextPage};
  ui->Apply();
  MainBottomUI::Active();
  MainTopUI::SetTopRightGroup(false);
}

void TurnVersusResult::Exit() {
  if (scene.sceneUI) scene.sceneUI->InActiveUI(sceneType);
  MainTopUI::SetTopRightGroup(true);
}

bool TurnVersusResult::OnBack() {
  OnNextPage();
  return true;
}

void TurnVersusResult::OnNextPage() { scene.StateChange(Type::Main); }
