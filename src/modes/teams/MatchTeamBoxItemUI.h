#pragma once

class Label;
namespace Unit {
class PlayerBaseUI;
}
class Sprite;
namespace Season {
struct MatchInfo;
}

/// One of the games that the season's clubs play on a day: who meets whom, or the score and the pitchers of record.
class MatchTeamBoxItemUI : public Component {
 public:
  NESTED_ENUM(Type, int, beforePlay, awaywin, homewin, draw)

  void Describe(Fields& f) override;
  void Apply(const Season::MatchInfo& match);

 private:
  void SetPitcherInfo(const Season::MatchInfo& match, int index, Type type);
  void SetMatchResultBGColor(int index, Type type);

  Ref<Label> label_score;
  // Away first, then home.
  std::array<Ref<Sprite>, 2> sprite_logo, sprite_color;
  std::array<Ref<Unit::PlayerBaseUI>, 2> uiPlayerBase;
  std::array<Ref<Label>, 2> label_TeamName;
};
