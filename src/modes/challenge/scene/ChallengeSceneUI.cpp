/*
 * Sizes the host screen by ChallengePage::Max, which must therefore stay the last value.
 */
#include "modes/challenge/scene/ChallengeSceneUI.h"

#include "engine/layout/Template.h"
#include "modes/challenge/scene/ChallengeSubScene.h"

TEMPLATE("Challenge/ChallengeSceneUI", ChallengeSceneUI)

ChallengeSceneUI::ChallengeSceneUI() : HostSceneUI(ToInt(ChallengePage::Max)) {}
