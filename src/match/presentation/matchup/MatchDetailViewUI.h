#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class ClipPlayer;
class MatchDetailViewPlayerUI;

/// Keeps pitcher and batter in view from the first pitch until the at-bat is decided.
class MatchDetailViewUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void OnEnter(StateType state) override;

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;
  void EndEffect() { SetActive(bActive); }

  Ref<ClipPlayer> animation;
  Ref<MatchDetailViewPlayerUI> pitcherDetailView, batterDetailView;
  /// False as soon as the view begins to fade out.
  bool bActive = false;
};
