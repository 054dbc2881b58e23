#include "team/growth/potential/PlayerPotentialUI.h"

TEMPLATE("TeamManage/Upgrade/PlayerPotentialUI", PlayerPotentialUI)
