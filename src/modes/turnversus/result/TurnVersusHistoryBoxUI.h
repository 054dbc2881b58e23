#pragma once

#include "ui/boxes/PopupUI.h"

class MatchEndMiddleScoreboardUI;
class MatchPlayMiddleScoreboardUI;
class MatchPlayerRecordListUI;
class MatchScoreBoardUI;
class MatchSituationRecordUI;
class MatchTeamOverallUI;
class Toggle;
namespace TurnVersus {
struct MatchInfoEx;
}

/// The teams and the score of an open or a finished match.
class TurnVersusMatchInfoUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const TurnVersus::MatchInfoEx& match);

 private:
  Ref<MatchTeamOverallUI> OverallUI;
  Ref<MatchPlayMiddleScoreboardUI> PlayScoreboard;
  Ref<MatchEndMiddleScoreboardUI> EndScoreboard;
  Ref<MatchScoreBoardUI> match_ScoreBoardUI;
};

/// One match on four pages: its score, its play-by-play, and the user's pitchers and batters.
class TurnVersusHistoryBoxUI : public PopupUI {
 public:
  static void Open(const TurnVersus::MatchInfoEx& match);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void Apply(const TurnVersus::MatchInfoEx& match);
  void OnToggle();

  /// The first tab. The layout connects the tabs to their pages.
  Ref<Toggle> toggle_Info;
  Ref<TurnVersusMatchInfoUI> uiMatchinfo;
  Ref<MatchSituationRecordUI> uiSituationRec;
  Ref<MatchPlayerRecordListUI> uiPitcherRec, uiBatterRec;
};
