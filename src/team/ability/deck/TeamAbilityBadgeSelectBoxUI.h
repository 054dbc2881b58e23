#pragma once

#include "team/ability/deck/TeamBadgeLevels.h"
#include "ui/boxes/PopupUI.h"

class Button;
class Label;
class ScrollView;
class WrapContent;

/// Lets the user choose the club of a team badge.
class TeamAbilityBadgeSelectBoxUI : public PopupUI {
 public:
  /// `selectInfo` is the first choice; a badge without a club cannot be confirmed.
  static void Open(TeamBadgeLevels::Badges lstInfo, TeamBadgeLevels::TeamCounts dicMyTeam,
                   const TeamAbilityData& selectInfo, Callback<const TeamAbilityData&> dgRegisterInfo);

  void Describe(Fields& f) override;
  void Init() override;

  void OnRegisterInfo();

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
