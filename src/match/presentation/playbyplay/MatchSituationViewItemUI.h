#pragma once

#include "match/core/GameSituation.h"
#include "ui/screens/UIBase.h"

class Label;
class ScrollView;
class Sprite;
class WrapContent;

/// One half-inning: how many hits, home runs and runs it brought, and below that the list of its plays.
class MatchSituationViewItemUI : public UIBase {
 public:
  NESTED_ENUM(Play, int, End, Ongoing, Yet)
  struct Half {
    int inning = 0;
    Match::InningType type{};
    std::string team;
    Match::GameSituation::Entries plays;
    Play progress = Play::End;
  };

  void Describe(Fields& f) override;
  void Apply(const Half& half);

 private:
  void SetColorUIsByOngoing(Play type);

  Ref<Label> label_Title, label_Team, label_Record;
  Ref<Sprite> sprite_Title, sprite_CurrInning;
  Ref<ScrollView> sv;
  Ref<WrapContent> wrapContent;
  Match::GameSituation::Entries lstSituationData;
};
