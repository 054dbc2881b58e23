#include "social/club/ranking/ClubTopRankItemUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "social/club/ClubManager.h"
#include "social/club/join/ClubEnterBoxUI.h"
#include "social/club/scene/ClubInterface.h"
#include "social/club/widgets/ClubBaseUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/ItemUI/TopRankItem", ClubTopRankItemUI)

void ClubTopRankItemUI::Describe(Fields& f) {
  FIELDS(unit_Club, label_Rank, button_Enter);
  METHOD(OnEnter);
  METHOD(OnMember);
}

void ClubTopRankItemUI::Apply(const Club::ClubBase& ranked) {
  club = ranked;
  unit_Club->Apply(club);
  UIUtil::SetLabel(label_Rank, club.ranking < 1 ? "-" : std::to_string(club.ranking));
  UIUtil::SetButton(button_Enter, !ClubManager::Inst().isJoin());
}

void ClubTopRankItemUI::OnEnter() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ClubEnterBoxUI::Open(club);
}

void ClubTopRankItemUI::OnMember() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ClubInterface::OnMemberView(club.clubKey);
}
