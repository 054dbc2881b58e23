#include "team/growth/statstransfer/PlayerStatsTransferUI.h"

TEMPLATE("TeamManage/Upgrade/PlayerStatsTransferUI", PlayerStatsTransferUI)
