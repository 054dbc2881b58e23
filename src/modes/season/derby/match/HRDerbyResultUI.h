#pragma once

#include "modes/season/derby/match/HRDerbyScreen.h"

class HRDerbyRoundUIs;
class Label;
class Sprite;

/// Shows which of the two batters has won the user's match in the home run derby.
class HRDerbyMatchResultUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply();

 private:
  struct TeamScore {
    void Describe(Fields& f);
    void Apply(const Match::HRDerbyPlayerEx& side, int lead) const;

    Ref<Unit::TeamInfoUI> unit_TeamInfo;
    Ref<CardUI> card;
    Ref<Label> label_Result, label_Score;
  };

  /// `lead` is the user's home runs minus the opponent's.
  void SetResultIcon(int lead);

  TeamScore awayTeam, homeTeam;
  Ref<Label> label_RoundNo;
  Ref<Sprite> sprite_Win, sprite_Lose, sprite_Draw;
};

/// The bracket of the home run derby, shown between two rounds.
class HRDerbyScheduleUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply();

 private:
  Ref<Label> label_RoundNo, label_NextRoundNo;
  Ref<HRDerbyRoundUIs> uiRoundUIs;
};

/// Shown when both batters have had their turns: the result, then the bracket if the user goes on.
class HRDerbyResultUI : public PlayScreen {
 public:
  NESTED_ENUM(UIState, int, MatchResult, Schedule)

  void Describe(Fields& f) override;
  bool Shuts() override { return state == UIState::Schedule; }

 private:
  bool IsShownIn(StateType entered) const override { return entered == StateType::GameEnd; }
  void Apply() override { ChangeState(UIState::MatchResult); }
  void ChangeState(UIState next);
  void OnClickEvent();

  Ref<HRDerbyMatchResultUI> uiHRDerbyMatchResult;
  Ref<HRDerbyScheduleUI> uiHRDerbySchedule;
  UIState state = UIState::MatchResult;
};
