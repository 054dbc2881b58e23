#pragma once

#include "engine/scene/FieldList.h"
#include "ui/boxes/PopupUI.h"

class Label;
class Sprite;
namespace Season {
class MatchPlay;
}
namespace Unit {
class PlayerBaseUI;
class ScrollViewUI;
}  // namespace Unit

/// A finished game between two other clubs, with each side's pitcher of record.
class SeasonMatchOtherRecordListItemUI : public Component {
 public:
  void Describe(Fields& f) override { FIELDS(away, home); }
  void Apply(const Season::MatchPlay& game);

 private:
  struct Side {
    void Describe(Fields& f);
    void Apply(int teamID, int score, bool hasWon, int pitcherID) const;

    Ref<Unit::PlayerBaseUI> uiPitcher;
    Ref<Label> label_Score;
    Ref<Sprite> sprite_Symbol, sprite_BG;
  };

  Side away, home;
};

/// The other clubs' games on the same day.
class SeasonMatchOtherRecordBoxUI : public PopupUI {
 public:
  static void Open(const std::vector<Ptr<Season::MatchPlay>>& games, int roundNo);

  void Describe(Fields& f) override;

 private:
  Ref<Label> label_Games;
  Ref<Unit::ScrollViewUI> uiList;
};
