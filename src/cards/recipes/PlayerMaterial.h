#pragma once

class PlayerBase;

/// What a slot of a crafting recipe accepts: the player `playerID`, or any card that meets the conditions. A field of
/// -1 asks for nothing.
struct PlayerMaterialData {
  NESTED_ENUM(GrowType, int, None = 0, Enchant, Rank, Awakening)

  int playerID = 0, fixEnchant = 0, fixRank = 0;
  bool fixIsAwakening = false;
  int kind = 0, team = 0, overall = 0, enchant = 0, rank = 0, position = 0;
  bool isAwakening = false;

  /// The highest growth that the conditions ask for: awakening, else a rank, else an enchant level.
  GrowType type() const;
  /// Despite its name, true for a slot that asks for nothing.
  bool isValid() const { return playerID == -1 && !HasConditions(); }
  bool HasConditions() const;
};

/// One material slot of a recipe and the card that the user has put into it.
class PlayerMaterial {
 public:
  NESTED_ENUM(CardType, int, None = 0, FixEnchant, Condition)
  NESTED_ENUM(RegisterState, int, Default = 0, Possible, Complete)

  PlayerMaterial() = default;
  /// An empty slot with this condition.
  explicit PlayerMaterial(const PlayerMaterialData& condition) : data(condition) {}

  CardType cardType() const;
  RegisterState registerState() const;
  bool Accepts(const PlayerBase& card) const;
  /// The user's cards that this slot accepts, including locked ones and those in a roster.
  std::vector<Ptr<PlayerBase>> GetRegisterPossibleList() const;
  /// A card to show: the one that was put in, or else the one that the recipe names. Null for an unknown player.
  Ptr<PlayerBase> BuildCard() const;
  bool bRegister() const { return registerPlayerID > 0; }
  /// Puts in a card that the server has packed into one number: 100 times the player id, plus the enchant level up to
  /// 10, 11 to 13 for a rank, or 14 for an awakened card.
  void Register(int packed);
  void RemovePlayer() { registerPlayerID = 0; }
  bool isAwakening() const { return btAwakening != 0; }
  /// The overall of the card that was put in; -1 if the user doesn't own it.
  int playerOverAll() const;
  std::string ToString() const;

  PlayerMaterialData data;
  int enchant = 1, rank = 0;
  uint8_t btAwakening = 0, slotIndex = 0;
  int playerUID = 0, registerPlayerID = 0;
};
