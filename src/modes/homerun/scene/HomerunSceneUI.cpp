#include "modes/homerun/scene/HomerunSceneUI.h"

#include "engine/scene/FieldList.h"
#include "ui/screens/SceneUnitUI.h"

TEMPLATE("Homerun/HomerunSceneUI", HomerunSceneUI)

void HomerunSceneUI::Describe(Fields& f) { FIELD(uiSceneUnit); }

void HomerunSceneUI::Init() {
  NewBases(ToInt(HomerunSubScene::Type::Max));
  UIManager::Init();
  uiSceneUnit->Apply();
}
