#pragma once

#include "modes/challenge/list/ChallengeEntryUI.h"

class Button;
class RosterSelectBoxUI;
class Sprite;
class Toggle;

/// One challenge in detail: the user chooses the way to play it and the roster, or claims its reward.
class ChallengeMatchPlaySelectPopupUI : public ChallengeEntryUI {
 public:
  static Ref<ChallengeMatchPlaySelectPopupUI> Open(Ptr<Challenge::ListInfo> entry, OnPlay onPlay);
  static void Close();

  void Describe(Fields& f) override;
  void Apply(Ptr<Challenge::ListInfo> entry, OnPlay onPlay) override;
  bool Shuts() override;

 private:
  void ShowWaysToPlay();
  void ShowButtons();
  void ShowRoster();
  void OnClickPlay();
  void OnClickRosterBoxOpen();
  void OnClick_SelectRoster(int roster);
  void OnClickLineupView();
  void OnClose();

  Ref<Label> label_RightSubTitle, label_ChallengeCount, label_ClearCount, label_Desc;
  Ref<Sprite> sprite_RightSubTitle;
  std::vector<Ref<Sprite>> sprite_Stroke;
  Ref<Object> go_UserCount, go_BottomButton;
  Ref<Toggle> uiToggles_Action, uiToggles_Simul;
  Ref<Button> button_1Btn, button_Roster;
  Ref<RosterSelectBoxUI> uiRosterSelectBox;
};
