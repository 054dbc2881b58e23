#include "match/live/screens/GameVersusPlayUI.h"

#include "app/sound/AppSound.h"

TEMPLATE("GamePlay/VersusPlayUI", GameVersusPlayUI)

void GameVersusPlayUI::Init() {
  MakeSlots(MatchUI::Max);
  LoadUI(MatchUI::Timer, "VersusTimerUI");
  LoadUI(MatchUI::Emoticon, "EmoticonUI");
}

void GameVersusPlayUI::OnSelectSound() { AppSound::PlayUISound(UIEffectSound::MenuSelect); }
