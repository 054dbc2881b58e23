#include "team/growth/training/PlayerTrainingPassDownUI.h"

TEMPLATE("TeamManage/Upgrade/PlayerTrainingPassDownUI", PlayerTrainingPassDownUI)
