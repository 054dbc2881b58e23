#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class Toggle;
namespace Match {
class Player;
}
namespace Unit {
class PlayerBaseUI;
class PlayerStatUI;
}  // namespace Unit

/// A button for the runner on one base.
class MatchBasePlayerItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows the runner; hidden for an empty base.
  void Apply(const Ref<Match::Player>& player);

  Callback<> onClickItem;
  /// On while the runner is told to steal.
  Ref<Toggle> toggle_Object;

 private:
  void OnClickItem() { onClickItem(); }

  Ref<Unit::PlayerBaseUI> unit_PlayerBase;
  Ref<Unit::PlayerStatUI> unit_PlayerStat;
};

/// The runners before a pitch. When the user is at bat, a press on a runner makes him steal; when the user is in the
/// field, it makes the pitcher throw to that runner's base.
class MatchBaseControlUI : public PlayScreen {
 public:
  void Describe(Fields& f) override { FIELD(item_basePlayers); }

  /// From first base to third.
  std::vector<Ref<MatchBasePlayerItem>> item_basePlayers;

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;
  void OnClickBase(Match::BaseType base);
  void OnStealBase(Match::BaseType base);
  void OnHoldBase(Match::BaseType base);
};
