#pragma once

#include "ui/boxes/PopupUI.h"

class Label;
class MatchLimitPointToolTipUI;
class Sprite;
namespace Match {
struct MyPlayerPlayPointManager;
struct MyPlayPointInfo;
}  // namespace Match
namespace Unit {
class ScrollViewUI;
}

/// What a user-created player has earned with one kind of play.
class SeasonMatchSeasonMyPlayPointItemUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::MyPlayPointInfo& info, int modeType, int index);

 private:
  Ref<Label> label_Name, label_Record, label_Count, label_PlayPoint;
  Ref<Sprite> sprite_Odd, sprite_Even;
};

/// Lists the play points that user-created players have earned in a match, and for which plays. Such points pay for the
/// players' growth.
class SeasonMatchSeasonMyPlayerPointBoxUI : public PopupUI {
 public:
  static constexpr int kSeason = 1, kVersus = 2;

  /// `modeType` is `kSeason` or `kVersus`; `level` is the season's level of difficulty, or
  /// `VersusManager::versusLevel`.
  static void Open(const Match::MyPlayerPlayPointManager& pointMgr, int modeType, int level);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void Apply(const Match::MyPlayerPlayPointManager& pointMgr, int modeType, int level);

  Ref<Unit::ScrollViewUI> uiList;
  Ref<Label> label_None;
  Ref<MatchLimitPointToolTipUI> toolTip;
};
