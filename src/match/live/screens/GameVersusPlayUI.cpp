#include "match/live/screens/GameVersusPlayUI.h"

TEMPLATE("GamePlay/VersusPlayUI", GameVersusPlayUI)

void GameVersusPlayUI::Init() {
  MakeSlots(MatchUI::Max);
  LoadUI(MatchUI::Timer, "VersusTimerUI");
  LoadUI(MatchUI::Emoticon, "EmoticonUI");
}
