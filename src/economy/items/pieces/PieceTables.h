#pragma once

#include "app/tables/Table.h"
#include "economy/items/pieces/PieceGrade.h"

class PlayerBase;

/// What a card gives that is taken apart.
struct ManageDismantleData {
  /// The pieces of one grade.
  struct ManageDismantlePD {
    int itemUID = 0, minOverall = 0, maxOverall = 0, minPayment = 0, maxPayment = 0;
  };

  int cardKind = 0, enchant = 0, rank = 0;
  bool awake = false;
  std::array<ManageDismantlePD, kPieceGrades> dismantlePD;
};

class ManageDismantleTBL : public ListTable<ManageDismantleTBL, ManageDismantleData> {
 public:
  /// What the card gives; its four yields go together. Null when it cannot be taken apart.
  static const ManageDismantleData* GetDismantleData(const PlayerBase& card);
  /// The first row that is for such a card, whose overall is that before it has grown.
  static const ManageDismantleData* GetDismantleData(int kind, int enchant, int rank, bool awake, int overall);
  /// The item that pieces of that grade are; -1 without rows.
  static int GetDismantleItemUID(PieceGrade grade);

 private:
  ManageDismantleData ReadRow(const Row& row) override;
};

/// The lists of the piece trade.
GAME_ENUM(PieceTargetType, int, New = 1, Default, Event)

/// What pieces are traded for.
struct ManageDismantleExchangeData {
  int uniqueID = 0;
  PieceTargetType type{};
  int viewNo = 0, eventNo = 0, allTimeNo = 0, itemUID = 0;
  PieceCounts pieceNeedCount{};
};

class ManageDismantleExchangeTBL : public ListTable<ManageDismantleExchangeTBL, ManageDismantleExchangeData> {
 public:
  using Targets = std::vector<const ManageDismantleExchangeData*>;

  // In the order in which they are shown.
  static Targets GetListData(PieceTargetType type);
  static Targets GetListData(PieceTargetType type, int allTimeNo);
  static Targets GetEventListData(PieceTargetType type, int eventNo);
  static const ManageDismantleExchangeData* GetData(int uniqueID) {
    return FindRow(&ManageDismantleExchangeData::uniqueID, uniqueID);
  }

 private:
  ManageDismantleExchangeData ReadRow(const Row& row) override;
};

/// A group of the new targets.
struct DismantleExchangeLaunchData {
  int viewNo = 0;
  /// The `allTimeNo` of its targets.
  int indexNo = 0;
  StringId stringID;
};

class DismantleExchangeLaunchTBL : public ListTable<DismantleExchangeLaunchTBL, DismantleExchangeLaunchData> {
 public:
  /// In the order in which they are shown.
  static std::vector<DismantleExchangeLaunchData> GetData();

 private:
  DismantleExchangeLaunchData ReadRow(const Row& row) override;
};

/// How the day's limit of the piece exchange grows.
struct ManagePieceAddData {
  /// What one expansion adds, how many there are in a day, and the diamonds for each.
  int pieceAddValue = 0, pieceAddCount = 0, pieceAddCostCash = 0;
};

class ManagePieceAddTBL : public ListTable<ManagePieceAddTBL, ManagePieceAddData> {
 public:
  /// Its one row; zeros without it.
  static ManagePieceAddData GetData() { return Rows().empty() ? ManagePieceAddData() : Rows().front(); }

 private:
  ManagePieceAddData ReadRow(const Row& row) override;
};
