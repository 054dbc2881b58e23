#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class GameInningInfoUI;
class Label;
class Sprite;
class Toggle;
namespace Match {
class GameInfo;
class Team;
}  // namespace Match
namespace Unit {
class TeamInfoUI;
}

/// The score, inning, count and bases in a corner of the picture.
class MatchActionScoreBoardUI : public PlayScreen {
 public:
  void Describe(Fields& f) override { FIELDS(item_AwayTeam, item_HomeTeam, item_Innings, item_Bases); }
  void Init() override;

 private:
  /// Marks that say why the computer plays a team of a live match: its user has lost the connection, or only watches.
  struct OtherTeamInfoUI {
    void Describe(Fields& f);
    void Apply(const Match::Team& team) const;
    static bool IsDisconnectMark(const Match::Team& team);
    static bool IsViewMark(const Match::Team& team);

    Ref<Sprite> sprite_DisconnectMark, sprite_ViewMark;
    Ref<Label> label_AI;
  };
  struct TeamScore {
    void Describe(Fields& f);
    void Apply(const Match::Team& team, int score) const;

    Ref<Unit::TeamInfoUI> unit_TeamInfo;
    Ref<Label> label_Score;
    OtherTeamInfoUI uiOtherTeamInfo;
  };
  struct InningInfo {
    void Describe(Fields& f);
    void Apply(const Match::GameInfo& info) const;

    Ref<Sprite> sprite_TopInning, sprite_BotInning;
    Ref<Label> label_Inning;
    Ref<GameInningInfoUI> lamps;
  };
  struct BaseInfo {
    void Describe(Fields& f);

    Ref<Label> label_BallCount;
    std::array<Ref<Toggle>, 3> toggle_Bases;
  };

  bool IsShownIn(StateType state) const override;
  void Apply() override;
  /// Updates everything but the score, which waits for the end of the play.
  void Refresh();

  TeamScore item_AwayTeam, item_HomeTeam;
  InningInfo item_Innings;
  BaseInfo item_Bases;
};
