#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;

namespace Club {
struct ClubWarMemberInfo;
}
namespace Unit {
class ClubMemberUI;
}

/// The points that a member has earned for their club in the club war.
class ClubWarMemberItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Club::ClubWarMemberInfo& info);

 private:
  Ref<Sprite> sprite_RankBG;
  Ref<Label> label_Rank, label_TotalPoint;
  Ref<Unit::ClubMemberUI> unit_ClubMember;
};
