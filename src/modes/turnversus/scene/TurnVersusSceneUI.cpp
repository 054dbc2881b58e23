#include "modes/turnversus/scene/TurnVersusSceneUI.h"

#include "engine/scene/FieldList.h"
#include "ui/screens/SceneUnitUI.h"

TEMPLATE("TurnVersus/TurnVersusSceneUI", TurnVersusSceneUI)

void TurnVersusSceneUI::Describe(Fields& f) { FIELD(uiSceneUnit); }

void TurnVersusSceneUI::Init() {
  NewBases(ToInt(TurnVersusSubScene::Type::Max));
  UIManager::Init();
  uiSceneUnit->Apply();
}
