#pragma once

#include "match/core/UIEvent.h"
#include "match/presentation/hosts/PlayScreen.h"

/// Hangs an exclamation or a question mark over a player whose play went wrong.
class GameErrorUI : public PlayScreen {
 public:
  void Describe(Fields& f) override { FIELDS(eff_Exclamation, eff_Question); }
  void Init() override;
  void OnEnter(StateType state) override;

 private:
  struct Mark {
    RECORD_FIELDS(sign)
    Ref<Object> sign, anchor;
  };

  bool IsShownIn(StateType state) const override { return state <= StateType::GameExit; }
  void OnLateUpdate() override;
  void OnShowError(Ref<Match::Player> player, Match::ErrorMark mark, bool isFielder);

  Mark eff_Exclamation, eff_Question;
};
