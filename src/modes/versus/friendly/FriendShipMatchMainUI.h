#pragma once

#include "modes/versus/records/VersusSetInfo.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;
class Toggle;
class VersusMatchFriendBottom;
class VersusMatchMiddle;
class VersusMatchTop;
namespace Unit {
class ScrollViewUI;
}

/// One ballpark that the host can choose.
class FriendShipGroundItemUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(int stadium, bool isChosen);

  Callback<int> onClick;

 private:
  void OnClickGround() { onClick(stadiumID); }

  Ref<Label> label_Name;
  Ref<Object> Lit;
  int stadiumID = 0;
};

/// Both teams of a friendly match with their starters, and the host's choice of the kind of match and the ballpark.
class FriendShipMatchMainUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Fills the screen; the callbacks have to be set.
  void Apply();
  /// Shows the current choices, and closes both lists.
  void Refresh();

  Callback<> onRoasterChange;
  /// Called with the starting pitcher's slot in the rotation.
  Callback<int> onSpChange;
  /// Called with the stadium's id, or 0 for the host's own.
  Callback<int> onGroundChange;
  Callback<Versus::eInningType, Match::GameRule, Match::PlayType> onModeChange;
  /// Called with whether the user is the host.
  Callback<bool> onMatchStart;

 private:
  static constexpr int kFirstLeague = 1, kSecondLeague = 2, kBothLeagues = kFirstLeague | kSecondLeague;

  void SetGround();
  void OnGround(int stadiumID);
  void OnInning(int kind);
  void OnShowInning();
  void OnShowGround();
  void OnCloseLists();
  void OnEL() { ToggleLeague(kFirstLeague); }
  void OnWL() { ToggleLeague(kSecondLeague); }
  void ToggleLeague(int league);

  Ref<VersusMatchTop> uiMatchTop;
  Ref<VersusMatchMiddle> uiMatchMiddle;
  Ref<VersusMatchFriendBottom> uiMatchBottom;
  std::vector<Ref<Toggle>> toggle_HomeSp, toggle_AwaySp, toggle_Inning;
  /// Two covers, one over each side's starting pitchers: users can only choose their own.
  std::vector<Ref<Object>> FieldGroup;
  Ref<Button> btn_Inning, btn_Ground;
  Ref<Object> InningGroup, GroundGroup, leagueSelectGroup;
  Ref<Unit::ScrollViewUI> uiGroundList;
  /// The leagues whose ballparks are listed.
  int FilterType = kBothLeagues;
};
