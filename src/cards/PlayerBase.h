#pragma once

#include "cards/CardGrowth.h"
#include "cards/CardStatus.h"
#include "cards/PlayerData.h"
#include "cards/growth/PotentialAddStat.h"
#include "cards/growth/StatsTransfer.h"

class CardEquipment;
class EquipUnit;
struct PlayerEquipData;
struct PlayerPositionData;
enum class EquipType : int;

/// One player card: its master row, which is the player's row in `PlayerTBL`, and everything that belongs to this one
/// copy of the card.
class PlayerBase {
 public:
  using StatusCategory = ::StatusCategory;
  using Status = CardStatus;
  using Training = CardTraining;
  using Awakening = CardAwakening;
  using sEquipment = CardEquipment;

  struct Stamina {
    float value = 0, rate = 1;
  };
  struct Recharter {
    int recharter = 30;
    bool isRental = false;
  };

  /// Throws when the player has no row; `PlayerFactory` gives null instead.
  PlayerBase(int uniqueID, int playerID);
  PlayerBase(int uniqueID, Ptr<const PlayerData> data);
  /// Makes a card without a master row.
  PlayerBase(int uniqueID, const PositionValues& position);
  /// Makes a card with an empty master row of its own.
  explicit PlayerBase(int uniqueID);
  /// Makes a card with unique id 0 and an empty master row. If `isMyPlayer` is true, its stats leave out awakening,
  /// potential and transferred stats.
  explicit PlayerBase(bool isMyPlayer);
  ~PlayerBase();

  /// A copy for previews and comparisons, which is in no roster; null when the master row is gone.
  Ptr<PlayerBase> Clone() const;

  // The master row.
  void SetPlayerData(int playerID);
  void SetPlayerData(Ptr<const PlayerData> data);
  void SetPlayerData_MyPlayer(Ptr<const PlayerData> data, const PositionValues& position);
  /// Returns the master row to change it, as for a user-created player. A row that other cards share is copied first.
  PlayerData& EditPlayerData();
  int playerID() const { return row().playerID; }
  int playerNO() const { return row().playerNO; }
  int cardKind() const { return row().kind; }
  int subKind() const { return row().subKind; }
  int year() const { return row().year; }
  int teamNo() const { return row().teamNo; }
  int teamID() const { return row().teamID; }
  int liveOverall() const { return row().liveOverall; }
  PlayerPosition mainPosition() const { return row().mainPosition; }
  PlayerHand batterHand() const { return row().hand; }
  PlayerPitcherHand pitcherHand() const { return row().handPitch; }
  const std::string& monthly() const { return row().monthly; }
  const std::string& name() const { return row().name(); }
  const std::string& fullName() const { return row().fullName(); }
  const std::string& firstName() const { return row().firstName(); }
  const std::string& lastName() const { return row().lastName(); }

  bool isPitcher() const { return row().isPitcher(); }
  bool IsPitcher() const { return isPitcher(); }
  bool isLeftThrowHand() const { return IsLeftThrowHand(isPitcher()); }
  bool IsLeftThrowHand(bool bPitcher) const;
  /// In the master row, `isRetired` is 0 for a retired player.
  bool isRetiredCard() const { return playerData && playerData->isRetired == 0; }
  bool isMonthly() const { return !monthly().empty(); }
  /// Whether the card is worth a special effect when the user gets it from a pack.
  bool isGoodCard() const;
  bool isNoTransfer() const;
  bool isEnableRankup() const { return playerEnchant >= kMaxEnchant; }
  bool isAwakenable() const { return rank == kMaxRank && !IsAwakening(); }
  std::string playStyleName() const;
  uint8_t btIsMyPlayer() const { return isMyPlayer; }
  bool IsSpecialMotion(int partsID) const;
  bool IsPSpecialMotion(int partsID) const;

  // Positions.
  int GetPositionStat(PlayerPosition position) const;
  void SetPositionStat(const PositionValues& stat);
  void SetPositionStat(int index, int stat);
  /// Sets, in spite of its name, the bonus on top of the card's own fitness for one position.
  void AddPositionStat(int index, int stat);
  /// Raises the card's own fitness for each position by the value with the same index.
  void AddPositionStat(std::span<const int> stat);
  bool IsPanaltyPosition(PlayerPosition position) const;
  bool IsPanaltyPositionEx(PlayerPosition position) const;

  // Lineup and rosters.
  PlayerPosition position() const { return isPitcher() ? pitcherPosition : batterPosition; }
  int slotIndex() const { return isPitcher() ? pitcherIndex : batterIndex; }
  void OnActiveRoster(int rosterNo) { rosterFlag.Active(rosterNo); }
  void OnRemoveRoster(int rosterNo) { rosterFlag.Remove(rosterNo); }
  void OnClearRoster() { rosterFlag.Clear(); }
  bool IsIncludeToRoster() const { return rosterFlag.isActive(); }
  bool IsIncludeToRoster(int rosterNo) const { return rosterFlag.IsActive(rosterNo); }

  // Pitches.
  int GetPitchID(PitchType pitchType) const { return AtOrEmpty(row().pitchStat, pitchType).pitchID; }
  PitchType GetPitchType(int pitchID) const;
  bool IsValidPitch(PitchType pitchType) const { return GetPitchID(pitchType) > 0; }

  // Stamina.
  float staminaRate() const { return stamina.rate; }
  float staminaValue() const { return stamina.value; }
  void SetStaminaRate(float rate);
  void SetStaminaValue(float value);
  void SetStaminaScaling(int thousandths);

  // The contract, which lasts for a number of games (`recharter`).
  int remainRecharter() const { return recharter.recharter; }
  void SetRemainRecharter(int count) { recharter.recharter = count; }
  bool isMaxRecharter() const { return remainRecharter() >= kFullContract; }
  bool isWarningRecharter() const { return remainRecharter() < 6; }
  bool isRentalCard() const { return recharter.isRental; }
  void SetRentalState(uint8_t btRental) { recharter.isRental = btRental != 0; }
  bool GetRentalState() const { return recharter.isRental; }

  // Stats: the sum of layers, one for each source, such as enchant or training. If no mask is given, the layers that
  // count for this card are added up.
  int overall() const { return GetOverall(playerStatus.overallFlag()); }
  int GetOverall(Bit32Flag flag) const {
    return isPitcher() ? playerStatus.GetPitcherOverall(flag) : playerStatus.GetBatterOverall(flag);
  }
  int GetPower(bool asPitcher) const;
  int GetStat(PlayerAddStat statType, std::optional<Bit32Flag> flag = {}) const;
  int GetPitchAverage(PitchType pitchType, std::optional<Bit32Flag> flag = {}) const;
  int GetPitchAverage(int pitchID, std::optional<Bit32Flag> flag = {}) const;
  int GetPitchStat(PitchType pitchType, PlayerAddStat statType, std::optional<Bit32Flag> flag = {}) const;
  int GetPitchStat(int pitchID, PlayerAddStat statType, std::optional<Bit32Flag> flag = {}) const;
  int GetContactStat() const { return playerStatus.GetContactStat(playerStatus.statusFlag()); }

  StatUnit& baseStatus() const { return playerStatus[StatusCategory::Base]; }
  StatUnit& enchantStatus() const { return playerStatus[StatusCategory::Enchant]; }
  StatUnit& trainingStatus() const { return playerStatus[StatusCategory::Training]; }
  StatUnit& equipStatus() const { return playerStatus[StatusCategory::Equip]; }
  StatUnit& badgeStatus() const { return playerStatus[StatusCategory::Badge]; }
  StatUnit& badgeExStatus() const { return playerStatus[StatusCategory::BadgeEx]; }
  StatUnit& skillStatus() const { return playerStatus[StatusCategory::Skill]; }
  StatUnit& buffStatus() const { return playerStatus[StatusCategory::Buff]; }
  StatUnit& dyncStatus() const { return playerStatus[StatusCategory::Dynamic]; }
  StatUnit& uniformStatus() const { return playerStatus[StatusCategory::Uniform]; }
  StatUnit& conditionStatus() const { return playerStatus[StatusCategory::Condition]; }
  StatUnit& staffStatus() const { return playerStatus[StatusCategory::Staff]; }
  StatUnit& rankStatus() const { return playerStatus[StatusCategory::Rank]; }
  StatUnit& growStatus() const { return playerStatus[StatusCategory::Grow]; }
  StatUnit& debuffStatus() const { return playerStatus[StatusCategory::Debuff]; }
  StatUnit& myplayerSkillStatus() const { return playerStatus[StatusCategory::MyPlayerSkill]; }
  StatUnit& specialBonusStatus() const { return playerStatus[StatusCategory::SpecialBonus]; }
  StatUnit& awakeningStatus() const { return playerStatus[StatusCategory::Awakening]; }
  StatUnit& potentialStatus() const { return playerStatus[StatusCategory::Potential]; }
  StatUnit& statTransferStatus() const { return playerStatus[StatusCategory::StatsTransfer]; }

  void InitStatus();
  void SetBaseStatus_MyPlayer();
  void SetUniformState(int uniformUID);
  void SetConditionStatus();

  // Enchant and rank.
  void SetEnchant(uint8_t enchant);
  void SetEnchantExp(int64_t maxExp, int64_t curExp, int bonus);
  /// The experience that the next enchant level takes. If the server hasn't sent it, it is as high as the card's price.
  int64_t enchantMaxExp() const { return playerEnchantMaxExp > 0 ? playerEnchantMaxExp : price; }
  void SetPlayerRank(uint8_t value);

  // Training.
  TrainingPhase GetPhase_UpperLimit() const;
  /// Training has ten phases, which open as the enchant level rises. This is the first open one without a grade, or
  /// `Max`.
  TrainingPhase GetPhase_TrainingPossible() const;
  TrainingPhase GetPhase_LowComplete() const;
  TrainingPhase GetPhase_TrainingBest() const;
  int GetCount_Training() const;
  bool IsTrainingComplete(TrainingPhase phase) const;
  bool IsTrainingPossible(TrainingPhase phase) const;
  /// Fills the training layer and the training bonus; to be called after every change of `training`.
  void RefreshTrainingStatus();
  void SetTraningBounsStatus();

  // Awakening.
  bool IsAwakening() const { return awakening.isAwakening; }
  void Set_Awakening(bool value);
  /// The experience that awakening takes. If the server hasn't sent it, the first call sets it to the card's price.
  int64_t Get_AwakeningRequiredEXP() const;
  void Set_AwakeningRequiredEXP(int64_t value) { awakening.requiredEXP = value; }
  int64_t Get_AwakeningEXP() const { return awakening.exp; }
  void Set_AwakeningEXP(int64_t value) { awakening.exp = value; }
  void Add_AwakeningEXP(int64_t value) { awakening.exp += value; }
  /// How far the experience for awakening has come; 1 is complete.
  float Get_AwakeningExpRate() const;

  // Only an awakened card has these: potential, which raises its stats step by step, and stats transferred from other
  // cards.
  PotentialGrade potentialGrade() const { return awakening.grade; }
  void Set_PotentialGrade(PotentialGrade grade);
  PotentialAddStat* Get_PotentialAddStat(PlayerAddStat addStat);
  void Set_PotentialOpen(PlayerAddStat addStat, uint8_t step);
  void Set_PotentialGrown(PlayerAddStat addStat, uint8_t step);
  int Get_PotentialAddStatValue(PlayerAddStat addStat) const;
  int Get_PotentialGrownUpCountAll() const;
  int Get_PotentialGrowUpOpenCount() const;
  StatsTransfer* Get_StatsTransfer(PlayerAddStat addStat);
  int Get_StatsTransfer_Int(PlayerAddStat addStat) const;
  /// Adds to what was transferred before.
  void SetTransferStats(PlayerAddStat addStat, uint8_t statsValue);

  // Equipment.
  int equipCount() const;
  int equipSlotCount() const;
  /// Null if there is no such slot.
  EquipUnit* GetEquip(int slotIDx) const;
  EquipUnit* GetEquip(EquipType type) const;
  bool OnEquip(int slotIDx, int itemID);
  bool OnEquip(EquipType type, int itemID);
  /// These take a piece of equipment off, and return its equipment id; 0 if the slot was empty.
  int OnUnEquip(int slotIDx);
  int OnUnEquip(EquipType type);
  bool IsEmptySlot(int slotIDx) const;
  std::vector<EquipUnit*> GetEquipList() const;
  const PlayerEquipData* GetPlayerEquipData(int itemID) const;

  int uniqueID;
  Ptr<const PlayerData> playerData;
  Ptr<const PlayerPositionData> positionData;
  PositionValues positionStat{}, addPositionStat{};
  CardStatus playerStatus;
  Stamina stamina;
  Recharter recharter;
  ConditionState condition = ConditionState::Best;
  PlayStyle playStyle = PlayStyle::None;
  int pitchCount = 0, skillUID = 0;
  int64_t price = 0, ranking = 0;
  bool isLock = false, isMyPlayer = false, isSpecialMotion = false, isPSpecialMotion = false;

  PlayerPosition batterPosition = PlayerPosition::None, pitcherPosition = PlayerPosition::None;
  int batterIndex = -1, pitcherIndex = -1;
  Bit32Flag rosterFlag;

  uint8_t playerEnchant = 0, rank = 0;
  int64_t playerEnchantMaxExp = 0, enchantCurExp = 0;
  int enchantbonus = 0;
  CardTraining training;
  mutable CardAwakening awakening;
  std::vector<PotentialAddStat> potentialStats;
  std::vector<StatsTransfer> statsTransfers;
  bool isVaildStatTransfers = false;
  /// What the card wears; never null.
  const std::unique_ptr<CardEquipment> equipment;

 private:
  PlayerBase(int uniqueID, Ptr<const PlayerData> data, bool isMyPlayer);

  const PlayerData& row() const { return playerData ? *playerData : NoRow(); }
  static const PlayerData& NoRow();
  void ReadPositions();
  void CopyPitchIDs();
  void RefreshEnchantStat(uint8_t enchant);
  void RefreshPlayerRankStat(uint8_t value);
  bool HasGrowthEntry(PlayerAddStat addStat, size_t entryCount) const;
  Ptr<PlayerBase> CloneDesign() const;
  Ptr<PlayerBase> CloneMyPlayer() const;

  Ptr<PlayerData> ownData_;
};

using CardList = std::vector<Ptr<PlayerBase>>;
