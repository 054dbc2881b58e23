#pragma once

#include "team/ability/deck/TeamBadgeLevels.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;
class ScrollView;
class WrapContent;

/// Lets the user choose the club of a team badge.
class TeamAbilityBadgeSelectBoxUI : public UIBase {
 public:
  /// `selectInfo` is the first choice; a badge without a club cannot be confirmed.
  static void Open(TeamBadgeLevels::Badges lstInfo, TeamBadgeLevels::TeamCounts dicMyTeam,
                   const TeamAbilityData& selectInfo, Callback<const TeamAbilityData&> dgRegisterInfo);

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;

  void OnRegisterInfo();
  void OnClose();

 private:
  void SetWrapContent(Object& cell, int wrapIndex, int realIndex);
  void OnClickBadge(const TeamAbilityData& badge);
  void SetDesc();

  Ref<ScrollView> scrollViewUI;
  Ref<WrapContent> uiWrapContent;
  Ref<Label> label_Desc;
  Ref<Button> button_OK;

  Callback<const TeamAbilityData&> onRegisterInfo;
  TeamBadgeLevels::Badges lstInfo;
  TeamBadgeLevels::TeamCounts dicMyTeam;
  const TeamAbilityData* selectInfo = nullptr;
};
