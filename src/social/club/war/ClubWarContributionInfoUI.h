#pragma once

#include "social/club/war/ClubWar.h"
#include "ui/screens/UIBase.h"

class ClubWarMemberItemUI;
class RewardRowUI;
class ScrollView;
class WrapContent;

/// The points that each member has earned for the club in the club war. Below them stand the user's own points and the
/// reward for these.
class ClubWarContributionInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply();

 private:
  Ref<ScrollView> scroll;
  Ref<WrapContent> rows;
  Ref<ClubWarMemberItemUI> uiMe;
  Ref<RewardRowUI> rewards;
  /// Members without points come last.
  std::vector<Club::ClubWarMemberInfo> members;
};
