#include "menu/options/OptionScene.h"

#include "app/frame/AppScene.h"
#include "menu/options/OptionSceneUI.h"
#include "shell/bars/MainBottomUI.h"
#include "shell/bars/MainTopUI.h"
#include "ui/screens/MainUI.h"

SCENE("OptionScene", OptionScene)

void OptionScene::OnStart() {
  AppScene::Push(this);
  Initialize();
}

void OptionScene::Initialize() {
  using Type = OptionSubScene::Type;
  sceneMgr.Initialize(*this);
  sceneUI = MainUI::ActiveUI<OptionSceneUI>(UI::OptionScene, "Option/OptionSceneUI");
  sceneUI->SceneChangeAction = {this, &OptionScene::StateChange};
  sceneProtocol.Initialize(*this);
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, kTitle);

  auto tab = static_cast<Type>(AppScene::Inst().subSceneType);
  if (!sceneMgr.Find(tab)) tab = Type::common;
  StateChange(tab);
  sceneUI->OnChange(tab);
}

void OptionScene::OnDestroy() {
  sceneProtocol.Destroy();
  sceneMgr.Destroy();
  if (std::exchange(sceneUI, nullptr)) MainUI::CleanUIs();
}

void OptionScene::Refresh() { sceneUI->Refresh(); }
