#pragma once

class Label;
class Sprite;
namespace Match {
class GameResult;
class TeamInfo;
}  // namespace Match

/// Two teams face to face with their score.
class MiddleScoreboard : public Component {
 public:
  void Describe(Fields& f) override;

 protected:
  /// One for the away team, then one for the home team.
  template <class T>
  using BySide = std::array<Ref<T>, 2>;

  void Set(int side, int score, int teamGroupID);

  BySide<Label> label_teamScore, label_teamName, label_Field;
  BySide<Sprite> sprite_teamlogo, sprite_teamColor;
};

/// The scoreboard of a match that is not finished yet.
class MatchPlayMiddleScoreboardUI : public MiddleScoreboard {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::TeamInfo& awayTeam, const Match::TeamInfo& homeTeam, const Match::GameResult& gameResult);

 private:
  Ref<Label> label, label_inning;
};

/// The scoreboard of a finished match, from the user's side.
class MatchEndMiddleScoreboardUI : public MiddleScoreboard {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::TeamInfo& awayTeam, const Match::TeamInfo& homeTeam, const Match::GameResult& gameResult);

 private:
  Ref<Sprite> sprite_result;
};
