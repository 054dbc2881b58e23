#include "social/friends/FriendMatchInviteBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ProgressBar.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Friend/FriendMatchInviteBoxUI", FriendMatchInviteBoxUI)

void FriendMatchInviteBoxUI::Open(const std::string& name, Callback<> onCancel) {
  constexpr StringId kWaitForAnswer{912213};
  auto box = MainUI::ActiveUI<FriendMatchInviteBoxUI>(UI::FriendMatchInviteBoxUI, "Friend/FriendMatchInviteBoxUI");
  UIUtil::SetLabel(box->label_invite, Manage::Utility::GetStringFormat(kWaitForAnswer, AsTyped(name)));
  box->onCancel = std::move(onCancel);
  box->InviteTime = kPatience;
  box->ShowTime();
}

void FriendMatchInviteBoxUI::Close() { MainUI::InactiveUI(UI::FriendMatchInviteBoxUI); }

void FriendMatchInviteBoxUI::Describe(Fields& f) {
  FIELDS(label_timer, label_invite, slier_timer);
  METHOD(OnCancel);
}

bool FriendMatchInviteBoxUI::Shuts() {
  OnCancel();
  return true;
}

void FriendMatchInviteBoxUI::OnUpdate() {
  InviteTime -= Time::delta;
  InviteTime > 0 ? ShowTime() : OnCancel();
}

void FriendMatchInviteBoxUI::ShowTime() {
  UIUtil::SetLabel(label_timer, std::to_string(TruncToInt(InviteTime)));
  UIUtil::SetProgressBar(slier_timer, InviteTime / kPatience);
}

void FriendMatchInviteBoxUI::OnCancel() {
  SetActive(false);
  AppSound::PlayUISound(UIEffectSound::Cancel);
  std::exchange(onCancel, {})();
}
