#pragma once

#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "match/presentation/hosts/PlayScreen.h"

/// The pages of the guide to pitching. They open after a beginner has let go of the pitch button too late, and from the
/// options.
class GameFailTutorialUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void OnEnter(StateType state) override;
  bool Shuts() override;
  void Apply() override;

 private:
  bool IsExplanationDue() const;
  void TurnTo(int page);
  void OnClickLeft() { TurnTo(curPage - 1); }
  void OnClickRight() { TurnTo(curPage + 1); }
  void OnClickOk();
  void OnClickDisable();

  Ref<Label> label_CurPage, label_MaxPage, label_Text;
  /// Holds a dot for each page.
  Ref<Object> uiGrid;
  Ref<Sprite> sprite_Disable;
  // One for each kind of page; only those of the open page are shown.
  std::vector<Ref<Object>> sprite_Pitch, eff_Pitching;
  /// True if the user let go too late, so that the guide opens before the next pitch.
  bool isShow = false;
  int curPage = 1;
};
