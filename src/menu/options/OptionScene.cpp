/*
 * Opens the options with the bars around them, then shows the tab AppScene asks for, or common if
 * the manager has none of that type.
 */
#include "menu/options/OptionScene.h"

#include "menu/options/OptionSceneUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"

SCENE("OptionScene", OptionScene)

void OptionScene::OnStart() {
  using Type = OptionSubScene::Type;
  Open(UI::OptionScene, "Option/OptionSceneUI");
  sceneMgr.Initialize(*this);
  sceneUI->SceneChangeAction = {this, &OptionScene::StateChange};
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, kTitle);

  auto tab = static_cast<Type>(AppScene::Inst().subSceneType);
  if (!sceneMgr.Find(tab)) tab = Type::common;
  StateChange(tab);
  // Marks the tab as well, since StateChange itself speaks only to the manager.
  sceneUI->OnChange(tab);
}

void OptionScene::Refresh() { sceneUI->Refresh(); }
