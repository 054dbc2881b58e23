/*
 * Binds HomerunSceneUI to the layout template named by the path below.
 */
#include "modes/homerun/scene/HomerunSceneUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Homerun/HomerunSceneUI", HomerunSceneUI)
