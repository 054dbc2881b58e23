#include "modes/season/awards/screens/SeasonResultGoldenGlovePageUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Season/Awards/GoldenGlovePage", SeasonResultGoldenGlovePageUI)
