#pragma once

#include "modes/homerun/HomerunRecords.h"
#include "ui/screens/UIBase.h"

class HomerunResultRewardInfoUI;
class Label;
class MatchTopTitleUI;
class UITweenNumber;

/// The result of a game and its rewards; empty until the server has confirmed them.
class HomerunResultSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Refresh(const Homerun::ResultInfo& game, int formerBest, const Homerun::RewardInfo& paid);

  Callback<> onClickResultOK;

 private:
  void ApplyGameInfo(const Homerun::ResultInfo& game);
  void SetNewRecord(bool isRecord);

  Ref<MatchTopTitleUI> uiTitle;
  Ref<Object> go_Result, sprite_NewRecordPoint, go_Confetti;
  Ref<UITweenNumber> label_ResultPoint;
  Ref<Label> label_ResultHomerun, label_ResultCombo, label_ResultDistance;
  Ref<HomerunResultRewardInfoUI> uiRewardInfo;
};
