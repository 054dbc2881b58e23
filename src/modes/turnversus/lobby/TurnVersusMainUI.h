/*
 * Declares the lobby screen and the little state it keeps for itself: the chosen filter and the
 * callbacks for its rows. Matches, points and the roster are read from the manager at each redraw.
 * The owner sets OnMatch and rowActions, then calls Apply.
 */
#pragma once

#include "modes/turnversus/lobby/TurnVersusMatchItemUI.h"
#include "modes/versus/widgets/RankGradeIconUI.h"
#include "ui/screens/UIBase.h"

class ComboSelectBoxUI;
class RosterSelectBoxUI;
class Toggle;
namespace Unit {
class ScrollViewUI;
}

/// The user's open and finished matches, beside the week's progress and the roster.
class TurnVersusMainUI : public UIBase {
 public:
  // Numbering from 1 matters: the values travel to and from the combo box as plain numbers, and
  // the button's name lookup subtracts 1.
  NESTED_ENUM(TurnVersusFilterType, int, All = 1, UserTurn, OtherTurn)

  void Describe(Fields& f) override;
  void Init() override;
  void Apply();

  Callback<> OnMatch;
  // Handed to each row as the list is built, so a later change reaches only rows built after it.
  TurnVersusMatchItemUI::Actions rowActions;

 private:
  void SetBaseInfoGroup();
  void SetUserMatchInfo();
  void SetUserProgressMatch();
  void SetUserWeeklyPlayMatchCount();
  void SetMatchList();
  void UpdateList(const std::vector<TurnVersus::MatchInfo>& list, bool bPlay);
  void SetMatchProgressInfo(bool isOpen);
  void SetSelectItemType(bool isOpen);
  /// The user's turns come first, and later innings before earlier ones.
  std::vector<TurnVersus::MatchInfo> FilteredOpenMatches() const;
  void SetRoaster();

  void OnToggle_List();
  void OnClickComboBoxOpen();
  void OnFilterSelect(uint8_t type);
  void OnClick_Match();
  void OnClick_GradeInfo();
  void OnClick_LineupView();
  void OnClick_RosterBoxOpen();
  void OnClick_SelectRoster(int roster);
  void OnApplyPlayRoster();

  Ref<Toggle> toggle_match;
  Ref<Button> button_SelectType, button_Roster;
  Ref<ComboSelectBoxUI> uiComboBox;
  Ref<RosterSelectBoxUI> uiRosterSelectBox;
  Ref<Unit::ScrollViewUI> uiScrollView_List;
  RankGradeIconUI uiGrade;
  Ref<Label> label_weekly, label_remainTime, label_point, label_MatchProgressInfo, label_ProgressMatchCount,
      label_ProgressMatchMaxCount, label_WeeklyPlayMatchCount, label_Empty;
  // Changed by OnFilterSelect alone, so it outlives a visit to history and a new Apply.
  TurnVersusFilterType currFilterType = TurnVersusFilterType::All;
};
