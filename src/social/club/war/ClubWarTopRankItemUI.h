#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;

namespace Club {
struct ClubWarClubInfo;
}
namespace Unit {
class ClubBaseUI;
}

/// A club in the club war: its rank, how many of its members have taken part, and its points.
class ClubWarTopRankItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// `isDetail` shows the earned points and the bonus separately.
  void Apply(const Club::ClubWarClubInfo& info, bool isDetail);

 private:
  Ref<Sprite> sprite_RankBG;
  Ref<Label> label_Rank, label_ClubMember, label_TotalPoint;
  Ref<Unit::ClubBaseUI> unit_ClubBase;
};
