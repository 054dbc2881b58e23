#pragma once

#include "app/tables/Table.h"
#include "cards/AddStatData.h"
#include "cards/rosters/TeamAbilityTypes.h"

struct TeamAbilityData {
  TeamAbilityType abilityType() const { return FamilyOf(uID); }
  /// Whether it is a team badge or an enchant badge. The user neither makes nor buys those: a roster can wear them as
  /// soon as its cards meet their condition.
  bool isDeck() const { return abilityType() == TeamAbilityType::Team || abilityType() == TeamAbilityType::Enchant; }
  /// Whether the badge is bought with cash, instead of being produced from cards and trophies.
  bool isBM() const;

  int uID;
  int ID;
  StringId name;
  TEAM_ABILITY_EFFECT_CATEGORY effCategory;
  TeamAbilityPosition position;
  int grade;
  std::string icon;
  int deckTeamNo, deckEnchant, deckRank;
  bool isAwakening;
  int deckPlayerCount;
  std::vector<AddStatData> addStat;
  StringId desc;
};

/// What each badge (`TeamAbility`) does for the players of a roster, and what their lineup needs to wear it.
class TeamAbilityTBL : public KeyedTable<TeamAbilityTBL, TeamAbilityData, &TeamAbilityData::uID> {
 public:
  /// Whether it is a team badge without a club (`deckTeamNo` is 0). Such badges are for computers' teams; those of
  /// users are each for one club.
  static bool IsInAIList(int abilityID);
  /// The badge whose recipe asks for this player.
  static const TeamAbilityData* GetDataByPlayerMaterial(int playerMaterialID);

 private:
  TeamAbilityData ReadRow(const Row& row) override;
};
