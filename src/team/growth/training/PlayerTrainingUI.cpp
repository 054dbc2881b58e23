#include "team/growth/training/PlayerTrainingUI.h"

TEMPLATE("TeamManage/Upgrade/PlayerTrainingUI", PlayerTrainingUI)
