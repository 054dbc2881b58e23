#pragma once

#include "social/club/User.h"
#include "ui/boxes/PopupUI.h"

class Button;
class ClubBoxBaseFrameUI;
class Label;
class WrapContent;

namespace Unit {
class ClubMemberUI;
}

/// Those who want to join the user's club, ten to a page, and the introduction of one of them.
class ClubJoinRecvBoxUI : public PopupUI {
 public:
  /// Shows the applicants that `ClubManager` holds, as page `pageNO`, which counts from 0.
  static Ref<ClubJoinRecvBoxUI> Open(int pageNO, bool isLastPage);
  /// Asks for the page again, or for the last page if this one no longer exists. Does nothing unless the box is open.
  static void Refresh();
  /// Does the same as `Refresh`, unless the user is about to decide on an applicant.
  static void OnNews();

  void Describe(Fields& f) override;
  void Init() override;

  /// Leads from an applicant back to the list; in the list, closes the box.
  void OnClose() override;
  void OnClickNext();
  void OnClickPrev();
  void OnClickPageReject();
  void OnClickConfirm();
  void OnClickReject();
  void OnClickLineup();

 private:
  int maxPageNO() const;
  void Apply(int page, bool isLast);
  void ShowList();
  void OnIntroduce(const Ptr<Club::User>& applicant);
  void OnMenu(int userKey);
  void Fill(Object& row, int place, int index);

  Ref<ClubBoxBaseFrameUI> frame_BoxUI;
  Ref<Object> go_MainGroup, go_DetailGroup, go_None;
  Ref<WrapContent> rows;
  Ref<Unit::ClubMemberUI> unit_MemberUI;
  Ref<Label> label_Introduce, label_Page, label_Waiting;
  Ref<Button> button_Prev, button_Next, button_PageReject;
  /// The keys of the applicants whose buttons are shown.
  std::set<int> isOpened;
  /// Null while the list is shown.
  Ptr<Club::User> selectedUser;
  int pageNO = 0;
  bool isLastPage = false;
};
