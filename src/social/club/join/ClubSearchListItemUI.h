#pragma once

#include "ui/screens/UIBase.h"

class Button;
class ClubBuffItemUI;
class Label;

namespace Club {
struct ClubBase;
struct ClubSearch;
}  // namespace Club
namespace Unit {
class ClubBaseUI;
}

/// A club of the search list. A tap turns its figures into its story: when it was founded, and its buffs.
class ClubSearchListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Without a club the row is empty.
  void Apply(const Ptr<Club::ClubSearch>& clubData);

  /// Asks to be taken in, or to withdraw that.
  void OnClickEnter();
  void OnClickMembers();
  void OnClickDetailView();

  Callback<const Club::ClubBase&> onEnterCancel;

 private:
  void ShowEnter();
  void ShowView();

  Ref<Unit::ClubBaseUI> unit_Club;
  Ref<Label> label_Ranking;
  Ref<Object> go_Main, go_Card, go_Detail;
  Ref<Button> button_Enter;
  std::vector<Ref<ClubBuffItemUI>> buffs;
  Ptr<Club::ClubSearch> club;
};
