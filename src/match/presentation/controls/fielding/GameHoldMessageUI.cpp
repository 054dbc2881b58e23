#include "match/presentation/controls/fielding/GameHoldMessageUI.h"

#include "app/text/TextUtility.h"
#include "match/core/GameManager.h"
#include "match/core/tables/GameRuleTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GameHoldMessageUI)

void GameHoldMessageUI::Apply() {
  using namespace Manage::Utility;
  int limit = TruncToInt(GameRuleTBL::GetData(GameRuleData::PickOffLimitCount));
  UIUtil::SetLabel(label_Text, gameMgr().isNetworkGame() ? GetStringFormat(910311, limit, gameMgr().gameInfo.holdCount)
                                                         : GetString(910310));
}
