/*
 * Declares a component that shows a club and its owner, filled in at once by `Apply` or piece by
 * piece by the setters. The three groups of controls at the end are public, so other code can also
 * reach them directly. Setters keep no copy of the team: each writes straight to its controls, and
 * a later call replaces what an earlier one wrote.
 */
#pragma once

#include "cards/widgets/UnitSub.h"
#include "ui/screens/UIBase.h"

namespace Match {
class TeamInfo;
}

namespace Unit {

/// A team's name, symbol, emblem and colours, and its owner.
class TeamInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void FindUIs();

  void Apply(const Match::TeamInfo& team);
  /// Shows only the club, not its owner.
  void ApplyTeam(int teamID);

  void SetTeamNameFromTeamID(int teamID, UnitEnum::Language language, UnitEnum::Length length);
  void SetTeamNameFromTeamNO(int teamNo, UnitEnum::Language language, UnitEnum::Length length);
  void SetTeamNameColor(Color color);

  void SetTeamColorFromTeamID(int teamID, float alpha = 1);
  // Calls by team ID end here too, after the ID has been turned into a number.
  void SetTeamColorFromTeamNO(int teamNo, float alpha = 1) { teamBase.SetColor(teamNo, alpha); }
  void SetTeamColor(Color color);
  void SetTeamSubColorFromTeamID(int teamID, float alpha = 1);
  void SetTeamSubColorFromTeamNO(int teamNo, float alpha = 1) { teamBase.SetSubColor(teamNo, alpha); }
  void SetTeamSubColor(Color color);
  void SetTeamSymbolColorFromTeamID(int teamID, float alpha = 1);
  void SetTeamSymbolColorFromTeamNO(int teamNo, float alpha = 1);
  void SetTeamSymbolColor(Color color);

  void SetTeamSymbolFromTeamID(int teamID, UnitEnum::TeamSymbol symbolType, bool pixelPerfect);
  void SetTeamSymbolFromTeamNO(int teamNO, UnitEnum::TeamSymbol symbolType, bool pixelPerfect);
  void SetTeamEmblemFromTeamID(int teamID, UnitEnum::TeamEmblem emblemType);
  void SetTeamEmblemFromTeamNO(int teamNO, UnitEnum::TeamEmblem emblemType);

  /// Shows the name as it was typed, without markup.
  void SetUserName(std::string_view userName);
  // `Apply` passes the record's `countryCode` as this ID.
  void SetUserNation(int nationID, bool bPixelPerfect);
  void SetIsUserTeam(bool bUserTeam);
  void SetTeamUniIcon(int uniformSpecID);

  // Also holds the kinds of name, symbol and emblem that `ApplyTeam` uses.
  UnitSub::TeamBase teamBase;
  UnitSub::UserBase userBase;
  UnitSub::TeamUniform teamUniform;
};

}  // namespace Unit
