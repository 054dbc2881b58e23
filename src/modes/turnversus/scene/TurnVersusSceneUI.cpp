/*
 * Ties the UI class to the template path that `TurnVersusScene::OnStart` opens.
 */
#include "modes/turnversus/scene/TurnVersusSceneUI.h"

#include "engine/layout/Template.h"

TEMPLATE("TurnVersus/TurnVersusSceneUI", TurnVersusSceneUI)
