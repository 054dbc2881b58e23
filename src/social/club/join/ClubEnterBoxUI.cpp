#include "social/club/join/ClubEnterBoxUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/TextInput.h"
#include "social/club/scene/ClubInterface.h"
#include "social/club/widgets/ClubBoxBaseFrameUI.h"
#include "social/club/widgets/ClubCardUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/BoxUI/ClubEnterBoxUI", ClubEnterBoxUI)

namespace {

constexpr StringId kGreeting{970056};

}  // namespace

Ref<ClubEnterBoxUI> ClubEnterBoxUI::Open(const Club::ClubBase& clubBase) {
  auto box = MainUI::ActiveUI<ClubEnterBoxUI>(UI::ClubEnterBoxUI, "Club/BoxUI/ClubEnterBoxUI");
  if (box) box->Apply(clubBase);
  return box;
}

void ClubEnterBoxUI::Close() { MainUI::InactiveUI(UI::ClubEnterBoxUI); }

void ClubEnterBoxUI::Describe(Fields& f) {
  FIELDS(frame_BoxUI, uiClubCard, label_ClubDesc, input_UserDesc);
  METHOD(OnOK);
  METHOD(OnClose);
}

bool ClubEnterBoxUI::Shuts() {
  Close();
  return true;
}

void ClubEnterBoxUI::Apply(const Club::ClubBase& clubBase) {
  constexpr StringId kApply{970009}, kJoinNow{970010};
  clubKey = clubBase.clubKey;
  frame_BoxUI->SetOKButtonName(clubBase.joinType == Club::JoinType::Signup ? kApply : kJoinNow);
  uiClubCard->Apply(clubBase);
  UIUtil::SetLabel(label_ClubDesc, AsTyped(clubBase.description));
  input_UserDesc->SetQuietly("");
  input_UserDesc->SetPlaceholder(kGreeting);
}

void ClubEnterBoxUI::OnOK() {
  constexpr StringId kIntroductionTooLong{970155};
  std::string introduction = input_UserDesc->value();
  if (introduction.empty()) introduction = Text(kGreeting).str();
  if (Count(ToUtf16(introduction)) > kLongestIntroduction) return MessageUI::Active(kIntroductionTooLong);
  ClubInterface::OnClubEnter(clubKey, introduction);
}
