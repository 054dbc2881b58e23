#include "modes/season/derby/screens/SeasonHomerunDerbyStateUI.h"

#include "engine/layout/Template.h"
#include "modes/results/rewards/MatchRewardViewFrameUI.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/derby/screens/SeasonHRDerbyRewardBoxUI.h"
#include "modes/season/tables/SeasonHomerunTables.h"

COMPONENT(SeasonHomerunDerbyStateUI)

void SeasonHomerunDerbyStateUI::Describe(Fields& f) { FIELD(frame_Reward); }

void SeasonHomerunDerbyStateUI::Apply() {
  constexpr StringId kWinnersPrize{911705};
  ItemUnit prize = SeasonHomerunResultRewardTBL::GetWinnerReward(SeasonManager::Inst().seasonLevel());
  frame_Reward->ApplyItem(
      {.title = kWinnersPrize, .onClickInfo = [] { SeasonHRDerbyRewardBoxUI::Open(); }, .isInfo = true}, prize);
  frame_Reward->SetItemIcon(prize, nullptr);
}
