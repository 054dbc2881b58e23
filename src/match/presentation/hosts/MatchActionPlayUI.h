#pragma once

#include "match/presentation/hosts/PlayScreenHost.h"

class MatchPausePopupUI;

/// The screens over a match that is shown on the field, whether the user plays or only watches, and the wiring between
/// its menu, pause and substitutions.
class MatchActionPlayUI : public PlayScreenHost {
 public:
  NESTED_ENUM(MatchUI, int, GameMenu, ScoreBoard, ChangePlayer, GameOption, PausePopup, HitResult, PitcherAdmission,
              BatterAdmission, PlayerInfo, GetScore, VersusTimer, InningChange, PlayerChangeView, Error, DetailView,
              Message, Max)

  void Init() override;

 private:
  bool IsShownIn(StateType state) const override;
  void OnSendPlayerChange();
  void OnOpenPlayerChange();
  void OnClosePlayerChange();

  Ref<MatchPausePopupUI> pausePopupUI;
};
