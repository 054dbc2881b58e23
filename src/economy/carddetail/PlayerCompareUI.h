#pragma once

#include "economy/carddetail/PlayerDetailBoxUI.h"

class Button;
class Label;
class PlayerDetailStateUI;
class TeamManagePlayerStatCompareUI;

/// Two cards side by side. If they are compared for a roster, buttons offer to swap the two players, or only their
/// positions.
class PlayerCompareUI : public Component {
 public:
  /// Called with the roster's number and the unique ids of the two cards.
  using ChangeAction = Callback<int, int, int>;

  /// Only batters swap positions.
  static bool IsPositionButtonActive(const PlayerBase& pb1, const PlayerBase& pb2);
  static bool IsPositionButtonEnable(int roster, const PlayerBase& pb1, const PlayerBase& pb2);
  /// Whether each of the two players can field the other's position.
  static bool IsSatisfyPosition(const PlayerBase& main, const PlayerBase& swap);

  void Describe(Fields& f) override;
  void Apply(int roster, const PlayerDetailBoxUI::SetInfo& setInfo, ChangeAction positionchange,
             ChangeAction playerchange);
  /// Redraws the two cards after one of them changed.
  void Adjust();
  void OnPositionChange() { Report(PositionChangeAction); }
  void OnPlayerChange() { Report(PlayerChangeAction); }

 private:
  void OnCreate() override;
  void SetCardInfo(int index);
  void Report(ChangeAction action) const;

  Ref<PlayerDetailStateUI> DetailStateUI1, DetailStateUI2;
  Ref<TeamManagePlayerStatCompareUI> uiStatCompare;
  std::array<Ref<Label>, 2> label;
  Ref<Object> go_Actions;
  Ref<Button> button_ChangePosition, button_ChangePlayer;
  std::array<Ref<Object>, 2> RootFrontCard, RootBackCard;
  std::array<Ptr<PlayerBase>, 2> player;
  ChangeAction PositionChangeAction, PlayerChangeAction;
  int rosterNo = 0;
};
