#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class Button;
class Label;

/// Stops the match and offers options, substitutions and the way out.
class MatchPausePopupUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void OnEnter(StateType state) override;
  bool Shuts() override;

  /// Does nothing in a tutorial, or in a match that has ended.
  void Open();
  void Close();

  Callback<> onClickConfig, onClickChange;

 private:
  void SetEnableButton(StateType state);
  void OnClickExit();

  Ref<Button> button_Change;
  Ref<Label> label_ExitNotice, label_ChangeNoti, label_VersusDesc;
};
