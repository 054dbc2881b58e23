#pragma once

#include "team/badges/screen/BadgeRequests.h"
#include "ui/boxes/PopupUI.h"

class Button;
class ClipPlayer;
class Label;
class ScrollView;
class TeamAbilityUI;
class Toggle;
class WrapContent;

/// Puts one of the user's badges into a slot of a roster. Badges have different shapes, and a roster has one slot for
/// each shape. `TeamAbilityManager` holds the badge that is selected.
class TeamAbilityEquipBoxUI : public PopupUI {
 public:
  NESTED_ENUM(FilterType, int, All, Pitcher, Batter, Max)
  using Shape = TEAM_ABILITY_EFFECT_CATEGORY;

  /// Opens the box for the roster's slot of this shape. If the roster already wears the selected badge, deselects it.
  static void Open(const Ptr<Roster>& roster, Shape equipType, const BadgeRequests& requests);
  static void RefreshIfOpen();

  void Describe(Fields& f) override;
  void Init() override;

  void OnClickChange();
  void OnClose() override;

 private:
  void Refresh();
  void SetList();
  void FillCell(Object& cell, int wrapIndex, int index);
  void SetTeamAbilityType(Shape shape);
  void OnFilter(FilterType filter);
  void OnEquipClipEnd();

  Ref<ClipPlayer> animation_Info;
  Ref<TeamAbilityUI> equip_TeamAbility, select_TeamAbility;
  Ref<ScrollView> scrollView;
  Ref<WrapContent> grid;
  Ref<Object> go_Filter, go_Empty;
  Ref<Label> label_Filter, label_Roster;
  Ref<Button> button_Ok;
  Ref<Toggle> toggle_Circle, toggle_Square, toggle_Pentagon;

  BadgeRequests requests;
  Ptr<Roster> roster;
  Shape equipType = Shape::Circle;
  FilterType filterType = FilterType::All;
  std::vector<const TeamAbilityData*> lstData;
};
