#include "social/club/join/ClubMainJoinRecvItemUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubUtility.h"
#include "social/club/scene/ClubInterface.h"
#include "social/club/widgets/ClubBaseUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/House/JoinRecvItem", ClubMainJoinRecvItemUI)

void ClubMainJoinRecvItemUI::Describe(Fields& f) {
  FIELDS(uiClub, label_Count);
  METHOD(OnJoinRecv);
}

bool ClubMainJoinRecvItemUI::IsShow() const { return Club::Utility::AnswersRequests(); }

void ClubMainJoinRecvItemUI::Apply() {
  uiClub->Apply(ClubManager::Inst().clubBase());
  UIUtil::SetLabel(label_Count, std::to_string(ClubManager::Inst().joinRecvCount));
}

void ClubMainJoinRecvItemUI::OnJoinRecv() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ClubInterface::OnClubJoinRecvList(0);
}
