#pragma once

#include "social/club/ClubBase.h"
#include "social/club/User.h"
#include "ui/screens/UIBase.h"

class Label;
class ScrollView;
class WrapContent;

namespace Unit {
class ClubBaseUI;
}

/// A box that lists the members of any club.
class ClubMemberBoxUI : public UIBase {
 public:
  struct SetInfo {
    Club::ClubBase clubBase;
    /// Sorted by the experience that each has earned for the club, the lowest first.
    Club::Users::List clubUsers;
  };

  static Ref<ClubMemberBoxUI> Open(SetInfo setInfo);
  static void Close();

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;
  void OnClickClose() { Close(); }

 private:
  void Apply(SetInfo setInfo);
  void Fill(Object& row, int place, int index);

  Ref<Unit::ClubBaseUI> uiMyInfo;
  Ref<Label> label_Count;
  Ref<Object> goNone;
  Ref<ScrollView> sv;
  Ref<WrapContent> rows;
  Club::Users::List members;
};
