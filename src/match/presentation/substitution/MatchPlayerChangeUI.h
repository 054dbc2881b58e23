#pragma once

#include "match/core/ChangeData.h"
#include "match/presentation/hosts/PlayScreen.h"

namespace MatchPlayerChange {
class MatchChangePlayerChangingUI;
}

/// The break in which players are substituted. The user changes players, is asked whether to do so, or waits for the
/// opponent.
class MatchPlayerChangeUI : public PlayScreen {
 public:
  NESTED_ENUM(PopupState, int, None, Notifying, Waiting, Changing)

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;
  void OnExit(StateType state) override;
  void ChangeState(PopupState next);

  /// Called when the user has left without a change.
  Callback<> onClose;

 private:
  bool IsShownIn(StateType state) const override { return state == StateType::Pause; }
  void Apply() override;
  void AskToChangeToo();
  void OnChangeComplete(const Match::ChangeList& changes);
  void OnClose();

  Ref<MatchPlayerChange::MatchChangePlayerChangingUI> changeUI;
  PopupState popupState = PopupState::None;
};
