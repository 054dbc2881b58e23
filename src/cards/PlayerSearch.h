#pragma once

#include "cards/PlayerData.h"
#include "cards/SearchInfo.h"

/// Finds players for the market. It holds all rows of `PlayerTBL`, the strongest player first.
class PlayerSearch : public Singleton<PlayerSearch> {
 public:
  using StatType = Auction::SearchInfo::StatType;

  /// What to search for; a field that is 0 or empty lets every player pass.
  struct Filter {
    Filter() = default;
    explicit Filter(const Auction::SearchInfo& info);
    Filter(std::string_view text, int kind, int minYear, int maxYear, std::vector<int> teams,
           std::vector<PlayerPosition> positions);

    bool IsTeam(int teamNo) const { return lstTeam.empty() || Contains(lstTeam, teamNo); }
    bool IsPosition(PlayerPosition position) const { return lstPos.empty() || Contains(lstPos, position); }
    bool IsYear(int year) const;

    /// In lower case.
    std::string name;
    int32_t nameNo = 0;
    int kind = 0, minYear = 0, maxYear = 0;
    /// Lets players of years before 2000 pass, whatever `minYear` is.
    bool oldPlayer = false;
    StatType statType = StatType::None;
    int statIndex = 0, minStat = 0, maxStat = 0;
    std::vector<int> lstTeam;
    std::vector<PlayerPosition> lstPos;
  };

  /// The player ids that pass the filter.
  std::vector<int> Action(const Filter& filter);
  /// The ids of the players with this player's name: only pitchers if he is one, otherwise only batters.
  std::vector<int> Action(int playerID);

  bool isValid() const { return !lstPlayer.empty(); }
  void Setting();
  void Cleanup() { lstPlayer.clear(); }
  /// Forgets the names, after a change of language.
  void Refresh();

 private:
  struct PlayerInfo {
    bool Filtering(const Filter& filter);
    bool HasName(const Filter& filter);
    int GetStat(StatType type, int index) const;
    int GetPitchStat(int column) const;

    Ptr<const PlayerData> player;
    /// The player's club; 0 if the card passes every team filter.
    int team = 0;
    /// Hashes of the card's name and of the player's full, first and last name; 0 until needed.
    std::array<int32_t, 4> nameHashes{};
  };

  std::vector<PlayerInfo> lstPlayer;
};
