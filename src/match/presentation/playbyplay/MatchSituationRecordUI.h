#pragma once

#include "ui/screens/UIBase.h"

class MatchSituationTextUI;
class MatchSituationViewUI;
class TeamRecord;
namespace Match {
class GameSituation;
}

/// The story of a match on two pages: its notes, and its play-by-play.
class MatchSituationRecordUI : public UIBase {
 public:
  NESTED_ENUM(Record, int, None = -1, Text, View)

  void Describe(Fields& f) override;
  /// During a match (`isInGame`) there is only the play-by-play, and its button closes this screen.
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
