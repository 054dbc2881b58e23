#pragma once

#include "app/tables/LineTable.h"
#include "league/UnitEnum.h"
#include "social/club/war/ClubBattleRewardTables.h"

// The tables of the clubs' contest for stadiums. Start-up loads none of them, because the game does not offer the
// contest.

GAME_ENUM(ClubOccupyField, int, Field_First, Field_Second, Field_Third, Field_Fourth, Field_Fifth, Max)
GAME_ENUM(ClubOccupyBuffType, int, Batter_All_Stat, Pitcher_All_Stat, All_Condition, Result_Point, Max)
GAME_ENUM(ClubOccupyDefine, int, Occupy_On, Apply_CP, Apply_Level, TeamMemberMin, TeamMemberMax, TeamShiftTime,
          PlayStartPoint, PlayCount, PlayActionCount, NewMatchTime, NewMatchPlayCount, MatchPlayerInfoOpenMoneyType,
          MatchPlayerInfoOpenMoney, Max)

class ClubOccupyDefineTBL : public LineTable<ClubOccupyDefineTBL, ClubOccupyDefine, int> {};

struct ClubOccupyInfoData {
  int uID, teamID, stadiumID;
  StringId stadiumNameID, stadiumShortNameID, stadiumDescID;
  /// The pictures of the stadium: the usual one, and the one while a club owns it.
  std::string stadiumResc, occupyResc;
  int startDay, startTime, ingTime;
  /// Indexed by `ClubOccupyField`.
  std::array<StringId, ToInt(ClubOccupyField::Max)> fieldNameID;
};

/// The stadiums, and when the clubs compete for them.
class ClubOccupyInfoTBL : public ListTable<ClubOccupyInfoTBL, ClubOccupyInfoData> {
 public:
  static const ClubOccupyInfoData* GetData(int uID) { return FindRow(&ClubOccupyInfoData::uID, uID); }

 private:
  ClubOccupyInfoData ReadRow(const Row& row) override;
};

struct ClubOccupyRankRewardData {
  int minRank, maxRank;
  ClubBattleRewards rewards;
};

class ClubOccupyRankRewardTBL : public ListTable<ClubOccupyRankRewardTBL, ClubOccupyRankRewardData> {
 public:
  static const ClubOccupyRankRewardData* GetData(int rank) {
    return FindRow([&](const auto& row) { return row.minRank <= rank && rank <= row.maxRank; });
  }

 private:
  ClubOccupyRankRewardData ReadRow(const Row& row) override;
};

struct ClubOccupyBuffData {
  bool isCashUse() const { return cashValue > 0; }
  bool isGoldUse() const { return goldValue > 0; }

  ClubOccupyBuffType type;
  StringId nameID;
  int buffEffValue, cashValue, goldValue;
};

/// What a club can buy to be stronger in the contest.
class ClubOccupyBuffTBL : public ListTable<ClubOccupyBuffTBL, ClubOccupyBuffData> {
 public:
  static const ClubOccupyBuffData* GetData(ClubOccupyBuffType type) { return FindRow(&ClubOccupyBuffData::type, type); }

 private:
  ClubOccupyBuffData ReadRow(const Row& row) override;
};

struct ClubVersusActionPointData {
  /// The record that is counted; `None` for an unknown id.
  UnitEnum::PlayerRecord recordType() const;

  int uID, point;
};

/// The points that a club earns in a match against another club for what its players do, such as a hit or a home run.
class ClubVersusActionPointTBL : public ListTable<ClubVersusActionPointTBL, ClubVersusActionPointData> {
  ClubVersusActionPointData ReadRow(const Row& row) override { return {row.Int(0), row.Int(1)}; }
};

struct ClubVersusResultPointData {
  int minPoint, maxPoint, winResult, drawResult, loseResult;
};

/// The points for a win, a draw or a loss in a match between clubs, depending on the points that the club has.
class ClubVersusResultPointTBL : public ListTable<ClubVersusResultPointTBL, ClubVersusResultPointData> {
 public:
  static const ClubVersusResultPointData* GetResult(int currPoint) {
    return FindRow(&ClubVersusResultPointData::minPoint, currPoint);
  }

 private:
  ClubVersusResultPointData ReadRow(const Row& row) override;
};

struct ClubVersusStadiumData {
  int uID;
  StringId name;
  std::string resource;
  int point;
};

class ClubVersusStadiumTBL : public ListTable<ClubVersusStadiumTBL, ClubVersusStadiumData> {
 public:
  static const ClubVersusStadiumData* GetData(int uID);

 private:
  ClubVersusStadiumData ReadRow(const Row& row) override;
};
