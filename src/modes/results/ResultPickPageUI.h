#pragma once

#include "ui/screens/UIBase.h"

class Button;
class MatchRewardPickUI;
namespace Match {
class GameReward;
}

/// The page on which the user picks a card after a match. Its Next button only appears after the pick.
class ResultPickPageUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// False if there is nothing to pick. With `isAuto` a card is picked at once.
  bool Apply(const Match::GameReward& reward, bool isAuto);

  Callback<> onPickItem, onClickNext;

 private:
  void OnPicked();
  void OnClickNext();

  Ref<MatchRewardPickUI> uiRewardPick;
  Ref<Button> button_Next;
};
