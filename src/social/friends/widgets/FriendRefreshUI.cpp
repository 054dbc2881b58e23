#include "social/friends/widgets/FriendRefreshUI.h"

#include "app/sound/AppSound.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "social/friends/FriendMessages.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Friend/FriendRefresh", FriendRefreshUI)

void FriendRefreshUI::Describe(Fields& f) {
  FIELDS(btn_Refresh, sprite_refresh, label_Timer);
  METHOD(OnRefresh);
}

void FriendRefreshUI::OnUpdate() {
  if (btn_Refresh->enabled()) return;
  if (refreshTimer.isExpire()) return ShowResting(false);
  UIUtil::SetLabel(label_Timer, std::to_string(refreshTimer.seconds()));
}

void FriendRefreshUI::OnRefresh() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  Net::GProtocol::OnSend_R_FRIEND_LIST();
  refreshTimer.Active(GameCommonTBL::GetData(GameCommonData::FRIEND_REFRESH_TIME));
  ShowResting(true);
}

void FriendRefreshUI::ShowResting(bool isResting) {
  btn_Refresh->SetEnabled(!isResting);
  UIUtil::SetActive(label_Timer, isResting);
  UIUtil::SetActive(sprite_refresh, !isResting);
}
