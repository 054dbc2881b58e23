#include "social/friends/list/FriendListItem.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "social/club/ClubManager.h"
#include "social/friends/FriendData.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Friend/FriendListItem", FriendListItem)

using namespace Manage::Utility;

std::string FriendListItem::LoginText(const FriendData& user) {
  constexpr StringId kOnline{961004}, kWithinTheHour{961037}, kHours{912007}, kDays{929005}, kAgo{827001},
      kLongAgo{961011};
  constexpr int kHoursADay = 24, kManyHours = 15 * kHoursADay;
  int hours = user.elapsedLoginTime;
  if (user.isOnline) return GetString(kOnline);
  if (hours < 1) return GetString(kWithinTheHour);
  if (hours >= kManyHours) return GetString(kLongAgo);
  return GetStringFormat(
      kAgo, hours < kHoursADay ? GetStringFormat(kHours, hours) : GetStringFormat(kDays, hours / kHoursADay));
}

void FriendListItem::Describe(Fields& f) {
  FriendRowUI::Describe(f);
  FIELDS(label_login, label_onoff, sprite_onoff, btn_send, btn_receive, btn_match, btn_invite);
  f("OnMatch", this, [this] { Do(actions.match); });
  f("OnSend", this, [this] { Do(actions.onSend); });
  f("OnReceive", this, [this] { Do(actions.onReceive); });
  f("OnInvite", this, [this] { Do(actions.onInvite); });
  f("OnUserLineupView", this, [this] { actions.onUserLineupView(data); });
}

void FriendListItem::Apply(Ptr<FriendData> user, const Actions& newActions) {
  constexpr StringId kOn{910061}, kOff{910062};
  actions = newActions;
  ShowUser(std::move(user));
  UIUtil::SetLabel(label_login, LoginText(*data));
  UIUtil::SetSprite(sprite_onoff, data->isOnline ? "BG_BLUE" : "BG_BLACK");
  UIUtil::SetLabel(label_onoff, data->isOnline ? kOn : kOff);
  Refresh();
}

void FriendListItem::Refresh() {
  btn_match->SetEnabled(data->isOnline);
  btn_receive->SetEnabled(data->isRecvOK);
  btn_send->SetEnabled(data->isSendOK);
  btn_invite->SetEnabled(ClubManager::Inst().isJoin() && data->clubKey < 1);
}

void FriendListItem::Do(const Callback<Ptr<FriendData>>& action) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  action(data);
}
