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

/// A club in the search list. A tap swaps its figures for its founding date and its buffs.
class ClubSearchListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Without a club the row is empty.
  void Apply(const Ptr<Club::ClubSearch>& clubData);

  /// Asks the club to take the user in, or withdraws that request.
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
