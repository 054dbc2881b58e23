#include "modes/versus/scene/VersusSceneUI.h"

#include "engine/scene/FieldList.h"
#include "ui/screens/SceneUnitUI.h"

TEMPLATE("Versus/VersusSceneUI", VersusSceneUI)

void VersusSceneUI::Describe(Fields& f) { FIELD(uiSceneUnit); }

void VersusSceneUI::Init() {
  NewBases(ToInt(UIType::Max));
  UIManager::Init();
  uiSceneUnit->Apply();
}
