#include "modes/versus/overview/VersusMainSceneUI.h"

#include "modes/versus/VersusManager.h"

TEMPLATE("Versus/VersusMainSceneUI", VersusMainSceneUI)

void VersusMainSceneUI::Apply(VersusManager& versus) {
  for (int mode = 0; const auto& item : items) item->Apply(At(versus.vsModeInfo, mode++));
}
