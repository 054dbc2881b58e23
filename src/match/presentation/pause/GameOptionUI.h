#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class GameFailTutorialUI;
class Toggle;

/// The options that matter during a match: play, sound, and the guide to pitching. They open over the pause popup.
class GameOptionUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  bool Shuts() override;
  void OnOpen();

 private:
  void OnClose() { SetActive(false); }

  Ref<Toggle> toggle_GameConfig;
  Ref<GameFailTutorialUI> group_PitchingGuide;
};
