#include "social/club/members/ClubMemberBoxUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "social/club/members/ClubMemeberListItemUI.h"
#include "social/club/widgets/ClubBaseUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/BoxUI/ClubMemberBoxUI", ClubMemberBoxUI)

Ref<ClubMemberBoxUI> ClubMemberBoxUI::Open(SetInfo setInfo) {
  auto box = MainUI::ActiveUI<ClubMemberBoxUI>(UI::ClubMemberBoxUI, "Club/BoxUI/ClubMemberBoxUI");
  if (box) box->Apply(std::move(setInfo));
  return box;
}

void ClubMemberBoxUI::Close() { MainUI::InactiveUI(UI::ClubMemberBoxUI); }

void ClubMemberBoxUI::Describe(Fields& f) {
  FIELDS(uiMyInfo, label_Count, goNone, sv, rows);
  METHOD(OnClickClose);
}

void ClubMemberBoxUI::Init() { rows->onFill = {this, &ClubMemberBoxUI::Fill}; }

bool ClubMemberBoxUI::Shuts() {
  Close();
  return true;
}

void ClubMemberBoxUI::Apply(SetInfo setInfo) {
  constexpr StringId kMembers{970059};
  members = std::move(setInfo.clubUsers);
  std::ranges::reverse(members);
  uiMyInfo->Apply(setInfo.clubBase);
  UIUtil::SetLabel(label_Count, Manage::Utility::GetStringFormat(kMembers, Count(members)));
  UIUtil::SetActive(goNone, members.empty());
  sv->ResetPosition();
  rows->SetCount(Count(members));
}

void ClubMemberBoxUI::Fill(Object& row, int /*place*/, int index) {
  row.Get<ClubMemeberListItemUI>()->Apply(At(members, index));
}
