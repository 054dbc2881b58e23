#include "modes/versus/widgets/HistoryRankInfoItemUI.h"

COMPONENT(HistoryRankInfoItemUI)
