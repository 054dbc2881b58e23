#pragma once

#include "league/UnitEnum.h"
#include "ui/screens/UIBase.h"

class Label;
class Picture;
class Sprite;
namespace Season {
struct TeamRankInfo;
}
namespace Unit {
class ScrollViewUI;
}

/// One club's line in the standings; the user's stands out.
class SeasonTeamRankListItem : public Component {
 public:
  void Describe(Fields& f) override;
  /// `isLastIn`: the clubs below it miss the post-season.
  void Apply(const Season::TeamRankInfo& team, bool isLastIn);

 private:
  Ref<Label> label_rank, label_teamname, label_win, label_lose, label_draw, label_winrate, label_gameback;
  Ref<Sprite> sprite_teamlogo, sprite_rank, sprite_psmark, sprite_bgColor;
  UnitEnum::Length nameLength = UnitEnum::Length::Short;
};

/// The table of one division. Its layout decides on the size of the rows, and may add the league's name and emblem.
class SeasonTeamRankUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// A division that does not exist changes nothing.
  void Apply(int league, int division);

 private:
  void SetTitleInfo(int league, int division);

  Ref<Unit::ScrollViewUI> uiScrollView;
  Ref<Label> label_LeagueName;
  Ref<Picture> texture_LeagueEmblem;
  Ref<Sprite> sprite_LeagueCover;
  Ref<Object> goPostSeasonInfo;
};
