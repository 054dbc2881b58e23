#pragma once

#include "app/tables/Table.h"
#include "team/recruit/pieces/PieceGrade.h"

class PlayerBase;

/// The pieces that the user gets for taking a card apart.
struct ManageDismantleData {
  /// The pieces of one grade that a card gives: at least `minPayment`, at most `maxPayment`.
  struct ManageDismantlePD {
    int itemUID = 0, minOverall = 0, maxOverall = 0, minPayment = 0, maxPayment = 0;
  };

  int cardKind = 0, enchant = 0, rank = 0;
  bool awake = false;
  std::array<ManageDismantlePD, kPieceGrades> dismantlePD;
};

class ManageDismantleTBL : public ListTable<ManageDismantleTBL, ManageDismantleData> {
 public:
  /// What the card gives: the pieces of all four grades together. Null if it can't be taken apart.
  static const ManageDismantleData* GetDismantleData(const PlayerBase& card);
  /// The first row for cards of this kind and growth; `overall` is the card's overall without its growth.
  static const ManageDismantleData* GetDismantleData(int kind, int enchant, int rank, bool awake, int overall);
  /// The item id of the pieces of that grade; -1 if the table is empty.
  static int GetDismantleItemUID(PieceGrade grade);

 private:
  ManageDismantleData ReadRow(const Row& row) override;
};

/// The lists of the piece trade, in which the user gives pieces for rewards.
GAME_ENUM(PieceTargetType, int, New = 1, Default, Event)

/// A target of the piece trade: a reward, and the pieces that it costs.
struct ManageDismantleExchangeData {
  int uniqueID = 0;
  PieceTargetType type{};
  int viewNo = 0, eventNo = 0, allTimeNo = 0, itemUID = 0;
  PieceCounts pieceNeedCount{};
};

class ManageDismantleExchangeTBL : public ListTable<ManageDismantleExchangeTBL, ManageDismantleExchangeData> {
 public:
  using Targets = std::vector<const ManageDismantleExchangeData*>;

  // These give the targets in the order in which they are shown.
  static Targets GetListData(PieceTargetType type);
  static Targets GetListData(PieceTargetType type, int allTimeNo);
  static Targets GetEventListData(PieceTargetType type, int eventNo);
  static const ManageDismantleExchangeData* GetData(int uniqueID) {
    return FindRow(&ManageDismantleExchangeData::uniqueID, uniqueID);
  }

 private:
  ManageDismantleExchangeData ReadRow(const Row& row) override;
};

/// A group of targets in the list `PieceTargetType::New`.
struct DismantleExchangeLaunchData {
  int viewNo = 0;
  /// The `allTimeNo` of the targets in this group.
  int indexNo = 0;
  StringId stringID;
};

class DismantleExchangeLaunchTBL : public ListTable<DismantleExchangeLaunchTBL, DismantleExchangeLaunchData> {
 public:
  /// The groups in the order in which they are shown.
  static std::vector<DismantleExchangeLaunchData> GetData();

 private:
  DismantleExchangeLaunchData ReadRow(const Row& row) override;
};

/// How the user can raise the number of pieces that they may exchange for players in a day.
struct ManagePieceAddData {
  /// How much one expansion adds, how many the user can buy in a day, and what each costs in diamonds.
  int pieceAddValue = 0, pieceAddCount = 0, pieceAddCostCash = 0;
};

class ManagePieceAddTBL : public ListTable<ManagePieceAddTBL, ManagePieceAddData> {
 public:
  /// The only row of the table; zeros if it is empty.
  static ManagePieceAddData GetData() { return Rows().empty() ? ManagePieceAddData() : Rows().front(); }

 private:
  ManagePieceAddData ReadRow(const Row& row) override;
};
