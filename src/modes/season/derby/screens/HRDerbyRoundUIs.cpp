#include "modes/season/derby/screens/HRDerbyRoundUIs.h"

#include "cards/widgets/CardUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "match/modules/homerun/HRDerbyRound.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(HRDerbyRoundUI)
TEMPLATE("Match/HRDerbyRoundUIs", HRDerbyRoundUIs)

static void ShowCard(const Ref<CardUI>& card, const Ptr<Match::HRDerbyPlayerEx>& side) {
  UIUtil::SetActive(card, static_cast<bool>(side));
  if (!card || !side) return;
  if (!card->playerBase) card->Init();
  card->Apply(side->player->player);
}

void HRDerbyRoundUI::RoundPlayerUI::Describe(Fields& f) {
  FIELDS(card, root_MyMark, line_Active, root_HRCount, label_HRCount);
}

void HRDerbyRoundUI::RoundPlayerUI::ApplyPlayerInfo(const Side& side) const {
  line_Active->SetActive(false);
  root_HRCount->SetActive(false);
  UIUtil::SetActive(root_MyMark, side && side->isUserCtrl());
  ShowCard(card, side);
}

void HRDerbyRoundUI::RoundPlayerUI::ApplyRoundResult(const Side& side, bool isAnim) const {
  bool hasWon = side->result > 0;
  line_Active->SetActive(hasWon);
  if (auto clip = line_Active->Get<ClipPlayer>(); clip && !isAnim) clip->JumpToEnd();
  root_HRCount->SetActive(true);
  UIUtil::SetLabel(label_HRCount, std::to_string(side->totalCount),
                   hasWon ? CustomColor::Color_15 : CustomColor::Color_10);
}

void HRDerbyRoundUI::RoundResultUI::Describe(Fields& f) { FIELDS(card, root_deco, root_result, root_UserVictory); }

void HRDerbyRoundUI::RoundResultUI::ApplyResult(const Side& winner) const {
  root_deco->SetActive(!winner);
  root_result->SetActive(static_cast<bool>(winner));
  root_UserVictory->SetActive(winner && winner->isUserCtrl());
  ShowCard(card, winner);
}

void HRDerbyRoundUI::Describe(Fields& f) { FIELDS(roundNo, matchNo, awayPlayerInfo, homePlayerInfo, resultUI); }

void HRDerbyRoundUI::ApplyRound(Ptr<Match::HRDerbyRound> round) {
  hrRound = std::move(round);
  awayPlayerInfo.ApplyPlayerInfo(hrRound->awayPlayer);
  homePlayerInfo.ApplyPlayerInfo(hrRound->homePlayer);
  resultUI.ApplyResult(nullptr);
}

void HRDerbyRoundUI::RefreshResult(bool isAnim) const {
  if (!hrRound || !hrRound->isResult) return;
  awayPlayerInfo.ApplyRoundResult(hrRound->awayPlayer, isAnim);
  homePlayerInfo.ApplyRoundResult(hrRound->homePlayer, isAnim);
  if (!isAnim) ShowWinner();
}

void HRDerbyRoundUI::ShowWinner() const {
  if (hrRound) resultUI.ApplyResult(hrRound->GetWinner());
}

void HRDerbyRoundUIs::Describe(Fields& f) { FIELDS(uiRounds, aniTime); }

void HRDerbyRoundUIs::ApplyRounds(const Match::HRDerbyRounds& rounds, bool isResult) {
  noAniRound = noSetRound = 0;
  for (const Ref<HRDerbyRoundUI>& slot : uiRounds) {
    if (auto round = rounds.GetRound(slot->roundNo, slot->matchNo)) slot->ApplyRound(round);
    if (isResult) slot->RefreshResult(false);
  }
}

void HRDerbyRoundUIs::ApplyRounds(const Match::HRDerbyRounds& rounds) {
  ApplyRounds(rounds, false);
  while (noSetRound < rounds.noMaxRound && rounds.IsRoundEnd(noSetRound + 1)) ++noSetRound;
  BeginRound(1);
}

void HRDerbyRoundUIs::BeginRound(int noRound) {
  noAniRound = noRound <= noSetRound ? noRound : 0;
  timeLeft = aniTime;
  for (const Ref<HRDerbyRoundUI>& slot : uiRounds) {
    if (slot->roundNo == noAniRound) slot->RefreshResult(true);
  }
}

void HRDerbyRoundUIs::OnUpdate() {
  if (noAniRound == 0 || (timeLeft -= Time::realDelta) > 0) return;
  for (const Ref<HRDerbyRoundUI>& slot : uiRounds) {
    if (slot->roundNo == noAniRound) slot->ShowWinner();
  }
  BeginRound(noAniRound + 1);
}
