#include "social/club/members/ClubMemberAuthBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubUtility.h"
#include "social/club/members/ClubAuthorityTBL.h"
#include "social/club/scene/ClubInterface.h"
#include "social/club/widgets/ClubBoxBaseFrameUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/BoxUI/ClubMemberAuthBoxUI", ClubMemberAuthBoxUI)

using namespace Manage::Utility;

namespace {

constexpr float kDim = 0.35f;
constexpr std::array kLevels{ClubMemberLevel::Manager, ClubMemberLevel::HeadCoach, ClubMemberLevel::Coach,
                             ClubMemberLevel::Athlete};

}  // namespace

void ClubMemberAuthBoxUI::AuthSelectUI::Describe(Fields& f) { FIELDS(sprite_Icon, label_Name, label_Count, toggle); }

Ref<ClubMemberAuthBoxUI> ClubMemberAuthBoxUI::Open(const Ptr<Club::User>& user) {
  auto box = MainUI::ActiveUI<ClubMemberAuthBoxUI>(UI::ClubMemberAuthBoxUI, "Club/BoxUI/ClubMemberAuthBoxUI");
  if (box) box->Apply(user);
  return box;
}

void ClubMemberAuthBoxUI::Close() { MainUI::InactiveUI(UI::ClubMemberAuthBoxUI); }

bool ClubMemberAuthBoxUI::MayChoose(ClubMemberLevel level, const Club::User& user) {
  const ClubAuthData* rank = ClubAuthorityTBL::Find(level);
  bool isFull = rank && rank->limitCount > 0 && Club::Utility::GetAuthMemberCount(level) >= rank->limitCount;
  // The manager can always hand over their own rank.
  bool handsOver =
      level == ClubMemberLevel::Manager && ClubManager::Inst().myMemberInfo->authLevel == ClubMemberLevel::Manager;
  return isFull ? handsOver : user.authLevel != level;
}

void ClubMemberAuthBoxUI::Describe(Fields& f) {
  FIELDS(item_AuthSelect, label_Text, uiBoxFrame);
  METHOD(OnClickItem);
  METHOD(OnOK);
  METHOD(OnClose);
}

void ClubMemberAuthBoxUI::Init() {
  constexpr StringId kChange{970330}, kCancel{900082};
  uiBoxFrame->SetOKButtonName(kChange);
  uiBoxFrame->SetCancelButtonName(kCancel);
}

bool ClubMemberAuthBoxUI::Shuts() {
  Close();
  return true;
}

void ClubMemberAuthBoxUI::Apply(const Ptr<Club::User>& newUser) {
  constexpr StringId kNow{970404};
  user = newUser;
  selectedAuthLevel = ClubMemberLevel::None;
  for (int index = 0; const AuthSelectUI& item : item_AuthSelect) {
    ClubMemberLevel level = At(kLevels, index++);
    Club::Utility::SetAuthImage(item.sprite_Icon, level);
    UIUtil::SetLabel(item.label_Name, Club::Utility::GetAuthName(level));
    UIUtil::SetLabel(item.label_Count, GetStringFormat(kNow, Club::Utility::GetAuthMemberCount(level)));
    item.toggle->SetQuietly(false);
    bool mayChoose = MayChoose(level, *user);
    UIUtil::SetToggle(item.toggle, mayChoose, {});
    for (const Ref<Widget>& part : {Ref<Widget>(item.sprite_Icon), Ref<Widget>(item.label_Name)})
      UIUtil::SetAlpha(part, mayChoose ? 1 : kDim);
  }
  Explain();
}

void ClubMemberAuthBoxUI::OnClickItem() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  selectedAuthLevel = ClubMemberLevel::None;
  for (int index = 0; const AuthSelectUI& item : item_AuthSelect) {
    if (item.toggle->value()) selectedAuthLevel = At(kLevels, index);
    ++index;
  }
  Explain();
}

void ClubMemberAuthBoxUI::Explain() {
  constexpr StringId kValueChange{970150}, kChooseRank{970331};
  bool isChosen = selectedAuthLevel != ClubMemberLevel::None;
  UIUtil::SetLabel(label_Text, isChosen ? GetStringFormat(kValueChange, AsTyped(user->userName),
                                                          Club::Utility::GetAuthName(user->authLevel),
                                                          Club::Utility::GetAuthName(selectedAuthLevel))
                                        : GetString(kChooseRank));
}

void ClubMemberAuthBoxUI::OnOK() {
  constexpr StringId kChooseRank{970243}, kAskToHandOver{970258};
  if (selectedAuthLevel == ClubMemberLevel::None) return MessageUI::Active(kChooseRank);
  if (selectedAuthLevel != ClubMemberLevel::Manager) return Send();
  MessageBoxUI::Ask({.msg = kAskToHandOver}, {this, &ClubMemberAuthBoxUI::Send});
}

void ClubMemberAuthBoxUI::Send() {
  Close();
  ClubInterface::OnClubMemberAuthLevelChange(user->userKey, selectedAuthLevel);
}
