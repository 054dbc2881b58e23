#pragma once

#include "modes/versus/records/Rankings.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;

/// One of the users at the top of the ranking, and how far they have moved in it. A tap shows their lineup.
class VersusModeWeeklyRankItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Versus::UserRankInfo& user);

 private:
  void OnClickLineupView();

  Ref<Label> label_Rank, label_UserName, label_RankPoint, label_PrevRank, label_Movement;
  Ref<Sprite> sprite_RankBG, sprite_TeamSymbol, sprite_NationalFlag, sprite_Up, sprite_Down;
  Versus::UserRankInfo userRank;
};
