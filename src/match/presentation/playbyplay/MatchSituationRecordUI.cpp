#include "match/presentation/playbyplay/MatchSituationRecordUI.h"

#include "engine/scene/FieldList.h"
#include "match/presentation/playbyplay/MatchSituationTextUI.h"
#include "match/presentation/playbyplay/MatchSituationViewUI.h"

TEMPLATE("Match/MatchSituationRecordUI", MatchSituationRecordUI)

void MatchSituationRecordUI::Describe(Fields& f) { FIELDS(uiMatchText, uiMatchView); }

void MatchSituationRecordUI::Apply(const Match::GameSituation& situation, const TeamRecord* teamRec,
                                   const TeamRecord* otherRec, const std::string& awayTeam, const std::string& homeTeam,
                                   bool isDuringMatch) {
  isInGame = isDuringMatch;
  SetActiveMainRecord(!isInGame);
  uiMatchText->onClickButton = {this, [this] { OnClickRecord(Record::View); }};
  uiMatchView->onClickButton = {this, [this] { OnClickRecord(Record::Text); }};
  uiMatchText->Apply(situation, teamRec, otherRec);
  uiMatchView->Apply(situation, awayTeam, homeTeam, isInGame);
}

void MatchSituationRecordUI::SetActiveMainRecord(bool isActive) {
  uiMatchText->SetActive(isActive);
  uiMatchView->SetActive(!isActive);
  uiMatchView->SetActiveNoticeScroll(true);
}

void MatchSituationRecordUI::RefreshTextUI() { uiMatchText->RefreshSort(); }

void MatchSituationRecordUI::OnClickRecord(Record type) {
  isInGame ? SetActive(false) : SetActiveMainRecord(type == Record::Text);
}
