#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class Label;
struct TweenAlpha;
struct TweenPosition;

/// The ticker at the foot of the screen during a match: the server's broadcasts, and missions that the user has
/// completed.
class GameBottomUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void SetBroadCast(const std::string& text);
  void SetNotice(const std::string& text);

 private:
  bool IsShownIn(StateType state) const override;
  using PlayScreen::OnUpdate;
  void OnUpdate() override;
  void OnFinishBroadCast();
  void OnFinishMissionNotice();

  Ref<Label> label_BroadCast, label_Mission;
  Ref<TweenAlpha> tween_BroadCast;
  Ref<TweenPosition> tween_Mission;
  Ref<Object> object_MissionGroup;
  bool isPlayBroadCast = false, isPlayMissionNotice = false;
};
