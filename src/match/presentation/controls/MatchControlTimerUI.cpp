#include "match/presentation/controls/MatchControlTimerUI.h"

#include "match/core/GameManager.h"
#include "match/presentation/widgets/ControlTimerUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MatchControlTimerUI)

void MatchControlTimerUI::Apply() {
  UIUtil::SetLabel(label_Timer,
                   std::to_string(ControlTimerUI::SecondsShown(gameMgr().gameInfo.timeLeft.pitchAndStealTime)));
}
