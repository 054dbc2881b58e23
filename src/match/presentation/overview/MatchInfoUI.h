#pragma once

#include "engine/ui/Label.h"
#include "ui/screens/UIBase.h"

namespace Match {
class GameModeInfo;
}

namespace GameUI {

/// Shows what kind of match it is, where it is played, and the score.
class MatchInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::GameModeInfo* modeInfo, int stadiumId);

 private:
  Ref<Label> label_ModeInfo, label_StadiumName, label_AwayValue, label_HomeValue;
};

}  // namespace GameUI
