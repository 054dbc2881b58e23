/*
 * Fills the panels of the user's batter and his rival with card, colour, home runs and distances.
 * The screen is up from PitchAndSteal to Score, but Apply refreshes it no later than ThrowWait, so
 * in the states after that the panels keep the figures they had.
 */
#include "modes/season/derby/match/HRDerbyRecordUI.h"

#include "cards/widgets/CardUI.h"
#include "engine/layout/Template.h"
#include "engine/ui/ClipPlayer.h"
#include "match/core/GameManager.h"
#include "match/modules/homerun/HRDerby.h"
#include "match/presentation/widgets/FlightDistance.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(HRDerbyRecordUI)

void HRDerbyRecordUI::HRPlayerInfo::Describe(Fields& f) {
  FIELDS(card, sprite_Mask, label_UserType, label_Count, label_EffCount, label_CurrDistance, label_BestDistance);
}

void HRDerbyRecordUI::HRPlayerInfo::Apply(const Match::HRDerbyPlayerEx& side) {
  constexpr StringId kYou{910106}, kRival{910107};
  constexpr int kUsersColor = 19, kRivalsColor = 15;
  UIUtil::SetLabel(label_UserType, side.isUserCtrl() ? kYou : kRival);
  UIUtil::SetColor(sprite_Mask, ContentsColorTBL::GetColor(side.isUserCtrl() ? kUsersColor : kRivalsColor));
  HRDerbyScreen::ShowCard(card, side);
  RefreshUserRecord(side.totalCount, side.curDistance, side.maxDistance);
}

void HRDerbyRecordUI::HRPlayerInfo::RefreshUserRecord(int hrCount, float currDist, float bestDist) {
  // The label with the clip holds the same number as the plain one, so both have to be set
  // together.
  for (const auto& label : {label_Count, label_EffCount}) UIUtil::SetLabel(label, std::to_string(hrCount));
  UIUtil::SetLabel(label_CurrDistance, Match::DistanceText(currDist));
  UIUtil::SetLabel(label_BestDistance, Match::DistanceText(bestDist));
  // Stores the new count and compares the old one with it: going from 2 to 3 plays the clip, while
  // staying at 3 or falling back to 0 does not.
  if (std::exchange(shownCount, hrCount) < hrCount) label_EffCount->object().Get<ClipPlayer>()->Play();
}

void HRDerbyRecordUI::Describe(Fields& f) { FIELDS(userInfo, otherInfo); }

void HRDerbyRecordUI::Apply() {
  Ptr<Match::HRDerbyRound> round = HRDerbyScreen::derby().GetPlayerRound();
  // The round is tested before its two players are dereferenced below. Without a valid one the
  // panels stay as they are.
  if (gameMgr().GetGameState() > StateType::ThrowWait || !round || !round->isValid()) return;
  userInfo.Apply(*round->GetUserPlayer());
  otherInfo.Apply(*round->GetAIPlayer());
}
