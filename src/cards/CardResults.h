#pragma once

// What the server's answers about cards tell the screen that has asked. `remain...` is the user's total afterwards.

class EquipBase;
class IRecord;
class PlayerBase;
class StaffBase;
struct ItemData;

namespace Net {

struct CardOpenInfo {
  bool isValid() const { return !obtainCards.empty(); }

  int openItemID = 0;
  std::vector<Ptr<PlayerBase>> obtainCards;
};

struct StaffCardOpenInfo {
  bool isValid() const { return !obtainCards.empty(); }

  int openItemID = 0;
  std::vector<Ptr<StaffBase>> obtainCards;
};

struct TradeSelectInfo {
  int playerID = 0, overall = 0;
};

/// `nPlayerUID` and `btEnchant` are filled only on success.
struct ScoutPlayerInfo {
  uint8_t btScoutKind = 0, btPlayerIndex = 0;
  int64_t nRemainPoint = 0;
  uint8_t IsFullInven = 0;
  int nPlayerUID = 0;
  uint8_t btEnchant = 0;
};

struct PieceExchangeResultInfo {
  uint8_t slotNo = 0;
  int useGold = 0;
  int64_t remainGold = 0;
  int playerUID = 0;
  uint8_t btEnchant = 0, btRank = 0, btPlayStyle = 0;
  int64_t playerPrice = 0;
  uint16_t usePiece = 0;
};

/// A card's market price at its current enchant level, at its base level and at the next level. `basePrice` is also the
/// experience that the card needs for the next level.
struct TEAMCARD_ENCHANT_CARD_PRICE {
  int destCardUID = 0, playerUID = 0;
  uint8_t curEnchant = 0, baseEnchant = 0, nextEnchant = 0;
  int64_t curPrice = 0, basePrice = 0, nextPrice = 0;
};

struct TEAMCARD_PRICE_SYNC {
  int uniqueId = 0;
  int64_t price = 0;
};

struct PlayerSkillResultInfo {
  /// Gives the card a new skill, and remembers the old one.
  void SetSkill(int skillID);

  Ptr<PlayerBase> player;
  int oldSkill = 0;
};

struct PlayerPlayStyleResultInfo {
  /// Gives the card a new play style, and remembers the old one.
  void SetPlayStyle(uint8_t playStyle);

  Ptr<PlayerBase> player;
  uint8_t oldPlayStyle = 0;
};

/// A card's record in the current season, and its records in versus matches: those that the user has played, and those
/// that were simulated.
struct PlayerRecordInfo {
  void SetRecord(Ptr<IRecord> season, Ptr<IRecord> action, Ptr<IRecord> simul);

  Ptr<PlayerBase> player;
  Ptr<IRecord> seasonRecord, actionRecord, simulRecord;
};

struct UseItemInfo {
  Ptr<ItemData> itemData;
  int useCount = 0;
};

/// Changes a card's equipment and remembers what was spent and taken off.
struct PlayerEquipResultInfo {
  void OnEquip(int itemType, const Ptr<EquipBase>& eqBase);
  void UnEquip(int itemType, int itemID);
  void SetEquipItem(int itemType, const Ptr<ItemData>& itemData);
  void SetUnEquipItem(int itemType, int itemID) { UnEquip(itemType, itemID); }

  Ptr<PlayerBase> player;
  std::optional<UseItemInfo> useItem;
  std::vector<int> lstUnequipItemID;
};

}  // namespace Net
