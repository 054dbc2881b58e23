#pragma once

#include "ui/screens/UIBase.h"

class Label;
class RosterList;
class Sprite;
class UserRosterInfo;

/// The row of one roster.
class RosterSelectListItem : public UIBase {
 public:
  /// "Roster A" or "Roster B".
  static std::string GetRosterName(int roster);

  void Describe(Fields& f) override;
  void Apply(int playRoster, int roster, const RosterList& rosters);

  Callback<int> onSelectRoster;

 private:
  void OnClick_Roaster();

  Ref<Label> label_RosterName;
  Ref<Sprite> sprite_Lock, sprite_Bg;
  int currRoster = 0;
};

/// Lets a screen switch between two rosters, and offers the user's second one for sale while it is locked.
class RosterSelectBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows the user's own rosters.
  void Apply(int playroaster);
  void Apply(int playroaster, Ptr<UserRosterInfo> otherUser);
  void OnClose() { SetActive(false); }

  /// Called with the number of the chosen roster; the screen decides whether the box closes.
  Callback<int> onSelectRoster;

 private:
  void ShowRows(int playroaster, const RosterList& rosters, const Callback<int>& onClick);
  void OnClick_SelectRoster(int roster);
  void OnClick_SelectRosterUser(int roster);

  std::vector<Ref<RosterSelectListItem>> rows;
  Ptr<UserRosterInfo> rosterInfo;
};
