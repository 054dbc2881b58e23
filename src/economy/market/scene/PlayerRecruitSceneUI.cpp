#include "economy/market/scene/PlayerRecruitSceneUI.h"

TEMPLATE("PlayerRecruit/PlayerRecruitSceneUI", PlayerRecruitSceneUI)

void PlayerRecruitSceneUI::Init() {
  NewBases(ToInt(Type::Max));
  UIManager::Init();
  if (uiSceneUnit) uiSceneUnit->Apply();
}
