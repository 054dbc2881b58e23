#include "modes/season/awards/screens/SeasonResultMVPAwardPageUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Season/Awards/MVPAwardPage", SeasonResultMVPAwardPageUI)
