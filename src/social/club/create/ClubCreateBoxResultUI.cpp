#include "social/club/create/ClubCreateBoxResultUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "social/club/ClubManager.h"
#include "social/club/widgets/ClubBaseUI.h"
#include "social/club/widgets/ClubBoxBaseFrameUI.h"
#include "social/club/widgets/ClubCardUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/Create/Result", ClubCreateBoxResultUI)

void ClubCreateBoxResultUI::Describe(Fields& f) { FIELDS(uiClubCard, unit_Emblem, label_Text); }

void ClubCreateBoxResultUI::OnEnter(ClubBoxBaseFrameUI& boxUI, const Club::ClubBase& club) {
  constexpr StringId kIsFounded{970041}, kOk{900081}, kPlace{970043};
  // Clubs are numbered from 1: the first has the key 10001, the second 10002, and so on.
  constexpr int kBeforeFirstKey = 10000;
  boxUI.SetTitle(kIsFounded);
  boxUI.SetOKButtonName(kOk);
  boxUI.ChangeMode(ClubBoxBaseFrameUI::Mode::NotButton);
  waitingFrame = &boxUI;
  unit_Emblem->SetClubEmblem(club.emblem);
  Club::ClubBase founded = club;
  founded.SetDefault();
  uiClubCard->Apply(founded);
  int number = ClubManager::Inst().clubBase().clubKey - kBeforeFirstKey;
  UIUtil::SetLabel(label_Text, Manage::Utility::GetStringFormat(kPlace, number));
}

void ClubCreateBoxResultUI::OnUpdate() {
  if (waitingFrame && !object().Get<ClipPlayer>()->IsPlaying())
    std::exchange(waitingFrame, nullptr)->ChangeMode(ClubBoxBaseFrameUI::Mode::OneButton);
}
