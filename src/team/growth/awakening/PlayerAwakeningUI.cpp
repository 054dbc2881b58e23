#include "team/growth/awakening/PlayerAwakeningUI.h"

TEMPLATE("TeamManage/Upgrade/PlayerAwakeningUI", PlayerAwakeningUI)
