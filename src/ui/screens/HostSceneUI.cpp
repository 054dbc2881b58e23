#include "ui/screens/HostSceneUI.h"

#include "ui/screens/SceneUnitUI.h"

void HostSceneUI::Describe(Fields& f) { FIELD(uiSceneUnit); }

void HostSceneUI::Init() {
  NewBases(slotCount_);
  UIManager::Init();
  if (uiSceneUnit) uiSceneUnit->Apply();
}
