#pragma once

#include "ui/boxes/MessageTypes.h"
#include "ui/screens/UIBase.h"

class Label;
class SeasonRewardInfoUI;

/// Asks whether to start a season at a level, and says how the user's team measures up to it.
class SeasonCreateConfirmBoxUI : public UIBase {
 public:
  /// The back key closes it without an answer.
  static Ref<SeasonCreateConfirmBoxUI> Open(int level, dgMsgInvoke onMsg);
  static StringId Recommendation(int teamPower, int recommendTeamPower);

  void Describe(Fields& f) override;
  bool Shuts() override;

 private:
  void Apply(int level);
  void OnClick1stBtn();
  void OnClick2ndBtn();
  void OnClose() { SetActive(false); }
  void OnMessage(MsgID id);

  Ref<Label> label_LevelName, label_GameCountValue, label_RecommendNoti;
  Ref<SeasonRewardInfoUI> uiRewardInfo;
  dgMsgInvoke onMessage;
};
