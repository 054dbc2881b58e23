#pragma once

#include "modes/turnversus/TurnVersusRecords.h"

class Button;
class Label;
class Picture;
class Sprite;
class ToolTip;

/// One match in the lobby: the opponent, the score, and what the user can do about it.
class TurnVersusMatchItemUI : public Component {
 public:
  using Action = Callback<const TurnVersus::MatchInfo&>;
  struct Actions {
    Action OnPlay, OnInfo, OnPush;
  };

  void Describe(Fields& f) override;
  /// `bPlay` is true for a match that still goes on, and false for a finished one.
  void Apply(const TurnVersus::MatchInfo& match, bool bPlay, Actions actions);

 private:
  void OnUpdate() override;
  void SetTeamInfo();
  void SetScore();
  void SetMatchGroup(bool isActive);
  void SetHistoryGroup(bool isActive);
  void SetInningInfo();
  void SetMatchState();
  void SetItemButton();
  bool isPushActivate() const;
  void Raise(const Action& action);
  void OnClick_Play() { Raise(actions.OnPlay); }
  void OnClick_Info() { Raise(actions.OnInfo); }
  void OnClick_Push() { Raise(actions.OnPush); }

  Ref<Picture> texture_TeamEmblem;
  Ref<Sprite> sprite_Nation, sprite_AwayTeam, sprite_HomeTeam, sprite_TopInning, sprite_BotInning, sprite_ResultImage;
  Ref<Label> label_TeamName, label_AwayScore, label_HomeScore, label_MatchInning, Label_MatchState;
  Ref<ToolTip> tooltip_MatchState;
  Ref<Object> go_MatchGroup, go_HistoryGroup;
  Ref<Button> button_Play, button_Push;
  TurnVersus::MatchInfo info;
  Actions actions;
  /// True until the user can remind the opponent of their turn.
  bool awaitsPush = false;
};
