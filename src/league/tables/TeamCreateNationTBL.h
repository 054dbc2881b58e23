#pragma once

#include "app/tables/Table.h"

struct TeamNationData {
  NESTED_ENUM(continent, int, NA = 1, SA, ASIA, EUROPE, AFRICA, OCEANIA)

  std::string iconSmallName() const { return "S_" + iconName; }

  int nationID;
  continent eContinent;
  StringId nationName;
  std::string iconName;
  int align;
};

/// The nations that a user can play for, with their flags.
class TeamCreateNationTBL : public KeyedTable<TeamCreateNationTBL, TeamNationData, &TeamNationData::nationID> {
 public:
  static const TeamNationData* GetTeamNationData(int nationID);
  /// In the order of display.
  static std::vector<const TeamNationData*> GetTeamNationBycontinent(TeamNationData::continent continent);
  /// Gives Taiwan (`nationID`) the name and the flag that users in other countries see. `nameStringID` is the id of
  /// that name, and the flag's picture is named after it.
  static void RefreshTaiwanIP(int nationID, int nameStringID);

 private:
  TeamNationData ReadRow(const Row& row) override;
};
