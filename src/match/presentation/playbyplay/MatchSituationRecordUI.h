#pragma once

#include "ui/screens/UIBase.h"

class MatchSituationTextUI;
class MatchSituationViewUI;
class TeamRecord;
namespace Match {
class GameSituation;
}

/// The story of a match on two pages: the notes under its box score, and the play-by-play.
class MatchSituationRecordUI : public UIBase {
 public:
  NESTED_ENUM(Record, int, None = -1, Text, View)

  void Describe(Fields& f) override;
  /// During a match (`isInGame`) only the play-by-play is shown. The button that otherwise leads to the notes then
  /// closes this screen.
  void Apply(const Match::GameSituation& situation, const TeamRecord* teamRec, const TeamRecord* otherRec,
             const std::string& awayTeam, const std::string& homeTeam, bool isInGame);
  /// Shows the notes if `isActive`, else the play-by-play.
  void SetActiveMainRecord(bool isActive);
  void RefreshTextUI();

 private:
  void OnClickRecord(Record type);

  Ref<MatchSituationTextUI> uiMatchText;
  Ref<MatchSituationViewUI> uiMatchView;
  bool isInGame = false;
};
