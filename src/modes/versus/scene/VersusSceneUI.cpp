/*
 * Ties the class to the layout that `VersusScene` opens.
 */
#include "modes/versus/scene/VersusSceneUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Versus/VersusSceneUI", VersusSceneUI)
