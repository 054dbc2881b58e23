/*
 * Chooses the pick-off message by the kind of match.
 */
#include "match/presentation/controls/fielding/GameHoldMessageUI.h"

#include "app/text/TextUtility.h"
#include "match/core/GameManager.h"
#include "match/core/tables/GameRuleTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GameHoldMessageUI)

void GameHoldMessageUI::Apply() {
  constexpr StringId kPickOffsLeft{910311}, kPickOffTires{910310};
  using namespace Manage::Utility;
  int limit = TruncToInt(GameRuleTBL::GetData(GameRuleData::PickOffLimitCount));
  // A live match fills the text with the limit from the rule table and the current holdCount;
  // other matches get a fixed text without numbers.
  UIUtil::SetLabel(label_Text, gameMgr().isNetworkGame()
                                   ? GetStringFormat(kPickOffsLeft, limit, gameMgr().gameInfo.holdCount)
                                   : GetString(kPickOffTires));
}
