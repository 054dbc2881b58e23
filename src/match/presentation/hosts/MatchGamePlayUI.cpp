/*
 * Makes one slot for each value of `MatchUI` and then loads the start, lineup, result, waiting,
 * name card and bottom screens into them.
 */
#include "match/presentation/hosts/MatchGamePlayUI.h"

TEMPLATE("GamePlay/GamePlayUI", MatchGamePlayUI)

void MatchGamePlayUI::Init() {
  using enum MatchUI;
  MakeSlots(Max);
  LoadUI(GameStart, "StartUI");
  LoadUI(OffenceLineup, "OffenceLineupUI");
  LoadUI(DefenceLineup, "DefenceLineupUI");
  LoadUI(GameResult, "ResultUI");
  LoadUI(StartWait, "StartWaitUI");
  LoadUI(Wait, "WaitUI");
  LoadUI(NameCard, "NameCardUI");
  LoadUI(Bottom, "BottomUI");
}
