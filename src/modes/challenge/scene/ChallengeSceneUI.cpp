#include "modes/challenge/scene/ChallengeSceneUI.h"

#include "engine/scene/FieldList.h"
#include "modes/challenge/scene/ChallengeSubScene.h"
#include "ui/screens/SceneUnitUI.h"

TEMPLATE("Challenge/ChallengeSceneUI", ChallengeSceneUI)

void ChallengeSceneUI::Describe(Fields& f) { FIELD(uiSceneUnit); }

void ChallengeSceneUI::Init() {
  NewBases(ToInt(ChallengePage::Max));
  UIManager::Init();
  uiSceneUnit->Apply();
}
