#pragma once

/// The bonuses of running events, as the server last announced them. Rates and discounts are in percent; 0 means that
/// there is no such event.
namespace Net::EVENT_INFO {

GAME_ENUM(SkillEventType, uint8_t, E_EVENT_SKILL_PER, E_EVENT_SKILL_REGRANT_COST, E_EVENT_MAX)

struct SkillEvent {
  SkillEventType type = SkillEventType::E_EVENT_SKILL_PER;
  int16_t value = 0;
};

struct AwakeningExpEvent {
  /// 0 means every kind.
  uint8_t cardKind = 0;
  int rate = 0;
};

inline int enchantRestoreEvtRate = 0, enchantTrainerEvtRate = 0, enchantBaseEvtRate = 0, enchantMaterialEvtRate = 0;
inline int enchantAdditionalMaterialCount = 0, enchantCostDiscount = 0, enchantBonusTrainingPoint = 0;
inline int enchantExpEvtRate = 0;
inline int trainingPointEvtRate = 0, trainingResetEvtRate = 0, trainingPerfectEvtRate = 0;
inline int rankUpBaseEvtRate = 0, rankUpBonusEvtRate = 0;
/// By how much an event multiplies the rewards of a match; 0 or 1 means that there is no event.
inline int playPoint = 0, seasonTrainingPoint = 0;
inline int awakeningManagerDisRate = 0, awakeningCoachDisRate = 0, potentialGrowUpDisRate = 0, pieceAddRate = 0;
inline bool isScoutEvent = false, isWebEvent = false;
inline std::vector<SkillEvent> skillEvents;
inline std::vector<AwakeningExpEvent> awakeningExpEvts;

inline void SetEnchantRestoreEvtRate(int value) { enchantRestoreEvtRate = value; }
inline void SetEnchantTrainerEvtRate(int value) { enchantTrainerEvtRate = value; }
inline void SetEnchantBaseEvtRate(int value) { enchantBaseEvtRate = value; }
inline void SetEnchantMaterialEvtRate(int value) { enchantMaterialEvtRate = value; }
inline void SetEnchantAdditionalMaterialCount(int value) { enchantAdditionalMaterialCount = value; }
inline void SetEnchantCostDiscount(int value) { enchantCostDiscount = value; }
inline void SetEnchantBonusTrainingPoint(int value) { enchantBonusTrainingPoint = value; }
inline void SetEnchantExpEvtRate(int value) { enchantExpEvtRate = value; }
inline void SetTrainingPointEvtRate(int value) { trainingPointEvtRate = value; }
inline void SetTrainingResetEvtRate(int value) { trainingResetEvtRate = value; }
inline void SetTrainingPerfectEvtRate(int value) { trainingPerfectEvtRate = value; }
inline void SetRankUpBaseEvtRate(int value) { rankUpBaseEvtRate = value; }
inline void SetRankUpBonusEvtRate(int value) { rankUpBonusEvtRate = value; }
inline void SetPlayPoint(int value) { playPoint = value; }
inline void SetSeasonTrainingPoint(int value) { seasonTrainingPoint = value; }
inline void SetPotentialGrowUpDisRate(int value) { potentialGrowUpDisRate = value; }
inline void SetPieceAddRate(int value) { pieceAddRate = value; }
inline void SetAwakeningManagerCostRate(int value) { awakeningManagerDisRate = value; }
inline void SetAwakeningCoachCostRate(int value) { awakeningCoachDisRate = value; }
inline void SetIsScoutEvent(bool value) { isScoutEvent = value; }
inline void SetIsWebEvent(uint8_t value) { isWebEvent = value != 0; }

/// Replaces the event of the same type.
void Add_SkillEvent(SkillEvent skillEvent);
/// 0 without such an event.
int Get_SkillEventValue(SkillEventType type);
/// Replaces the rate of the same kind.
void AddAwakeningExpEvt(uint8_t kind, int addExpRate);
/// The rate that applies to every kind, plus the one for this kind.
int GetAwakeningExpRate(int cardKind);
/// Type 0 is the manager, 1 the coaches; any other is logged and skipped.
void SetAwakeningStaffCostRate(uint8_t staffType, int rate);

}  // namespace Net::EVENT_INFO
