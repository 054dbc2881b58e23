#include "modes/season/ending/SeasonResultStateUI.h"

#include "engine/layout/Template.h"

COMPONENT(SeasonResultStateUI)
