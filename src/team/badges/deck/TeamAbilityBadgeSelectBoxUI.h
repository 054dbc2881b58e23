#pragma once

#include "team/badges/deck/TeamBadgeLevels.h"
#include "ui/boxes/PopupUI.h"

class Button;
class Label;
class ScrollView;
class WrapContent;

/// A team badge makes the players of one club stronger. Lets the user choose the club.
class TeamAbilityBadgeSelectBoxUI : public PopupUI {
 public:
  /// `selectInfo` is chosen at first. If that is a badge without a club, the user has to choose another before they can
  /// confirm.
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
