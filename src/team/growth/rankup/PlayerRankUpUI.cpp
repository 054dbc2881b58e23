#include "team/growth/rankup/PlayerRankUpUI.h"

TEMPLATE("TeamManage/Upgrade/PlayerRankUpUI", PlayerRankUpUI)
